namespace Quillmoor.Art.Effects;

/// <summary>An effect put together from a few kinds of sprites.</summary>
internal sealed record LayeredEffect(string Name, float Length, bool Loops, Bits[] Layers) : EffectRecipe(Name, Length, Loops)
{
    /// <summary>Turns with its object. The others stand upright however they were placed, but for aimed sprites; -z is towards the viewer.</summary>
    public bool IsDirected { get; init; }

    /// <summary>Made for the interface: in its measure, and playing on while the game is paused.</summary>
    public bool IsOnScreen { get; init; }

    public override void Draw(float time, float strength, EffectCanvas canvas)
    {
        Matrix4x4 place = canvas.Place;
        if (!IsDirected) canvas.Place = Matrix4x4.CreateScale(canvas.Scale) with { Translation = place.Translation };
        Vector3 way = IsDirected ? new(place.M31, place.M32, place.M33) : new(place.M11, place.M12, place.M13);
        float aim = MathF.Atan2(Vector3.Dot(way, canvas.Up), Vector3.Dot(way, canvas.Right));
        foreach (Bits layer in Layers) layer.Draw(time, Loops ? Length : 0, strength, aim, canvas);
        canvas.Place = place;
    }
}
