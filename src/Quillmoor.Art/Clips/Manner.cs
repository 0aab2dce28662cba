namespace Quillmoor.Art.Clips;

/// <summary>How a body is jointed, and so how it shows a stance and gets about.</summary>
internal enum Anatomy { Person, Stubby, Winged, Blob, Crawler, Creeper, Flyer, Ghost, Chest }

/// <summary>The usual attack. The last five need no weapon.</summary>
internal enum Blow { Slash, Thrust, Pound, Cast, Shoot, Punch, Pounce, Puff, Swipe, Dig }

/// <summary>What staff do with a free moment.</summary>
internal enum Trade { None, Anvil, Pot }

/// <summary>All that clips need to know of a body; bodies of one manner share them.</summary>
/// <param name="WarmUp">Seconds for which it gathers strength for a skill that taps can cancel.</param>
internal readonly record struct Manner(Anatomy Anatomy, Blow Blow, bool IsArmed, bool HasShield, Trade Trade, float WarmUp);
