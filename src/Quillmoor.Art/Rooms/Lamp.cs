using System.Numerics;

namespace Quillmoor.Art.Rooms;

/// <summary>A light that is baked into a room.</summary>
public readonly record struct Lamp(Vector3 At, Vector3 Color, float Power);
