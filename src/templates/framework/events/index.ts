// All names of events: those of this game, and those that are kept for games to come.

export * from '../../../script/framework/utils/events';
export * from './names';
