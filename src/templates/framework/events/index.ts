// The names of all events: those of this game, and those that are reserved for games to come.

export * from '../../../script/framework/utils/events';
export * from './names';
