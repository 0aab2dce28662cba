/*
 * The stance of a script; Peace is zero, so it holds where none is set.
 */
namespace Quillmoor;

public enum ActorStandType { Peace, Battle }
