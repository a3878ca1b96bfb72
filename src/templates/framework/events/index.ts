// The names of events: those of this game, and those that are reserved for future games.

export * from '../../../script/framework/utils/events';
export * from './names';
