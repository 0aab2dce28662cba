/*
 * The gait of a moving body; ActionProcMoving treats anything but RUN as walking.
 */
namespace Quillmoor;

public enum MoveType { WALK, RUN }
