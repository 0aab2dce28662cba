using System.Numerics;
using Hearth;

namespace Quillmoor.Art.Effects;

/// <summary>An effect put together from a few kinds of sprites.</summary>
internal sealed record LayeredEffect(string Name, float Length, bool Loops, Bits[] Layers) : EffectRecipe(Name, Length, Loops)
{
    /// <summary>Turns with its object. The others stand upright however they were placed, and -z is towards the viewer.</summary>
    public bool IsDirected { get; init; }

    /// <summary>Made for the interface: in its measure, and playing on while the game is paused.</summary>
    public bool IsOnScreen { get; init; }

    public override void Draw(float time, float strength, EffectCanvas canvas)
    {
        Matrix4x4 place = canvas.Place;
        if (!IsDirected) canvas.Place = Matrix4x4.CreateScale(canvas.Scale) with { Translation = place.Translation };
        Vector3 forward = new(place.M31, place.M32, place.M33);
        float aim = IsDirected ? MathF.Atan2(Vector3.Dot(forward, canvas.Up), Vector3.Dot(forward, canvas.Right)) : 0;
        foreach (Bits layer in Layers) layer.Draw(time, Loops ? Length : 0, strength, aim, canvas);
        canvas.Place = place;
    }
}
