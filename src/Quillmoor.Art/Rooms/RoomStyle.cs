namespace Quillmoor.Art.Rooms;

/// <summary>
/// What a room's shell is covered with. The shade is the light where no lamp reaches; it is always violet, which makes the lamps warm.
/// </summary>
internal sealed record RoomStyle(
    (Pattern Pattern, uint Color) Floor, (Pattern Pattern, uint Color) Wall, (Pattern Pattern, uint Color) Dado, uint Beams, uint Shade,
    uint Light = 0xFFD2A0);
