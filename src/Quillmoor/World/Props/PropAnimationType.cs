namespace Quillmoor;

/// <summary>The state of a prop, and the place of its clip in <see cref="ClientConstants.PropAnimationNames"/>.</summary>
public enum PropAnimationType { LOOP_01, Run_01, START_01, END_01, BATTLECRY_01, Drop_01, Hit_01 }
