using Hearth;

namespace Quillmoor.Art.Effects;

/// <summary>An effect put together from a few kinds of sprites.</summary>
public sealed record LayeredEffect(string Name, float Length, bool Loops, Bits[] Layers) : EffectRecipe(Name, Length, Loops)
{
    public override void Draw(float time, float strength, EffectCanvas canvas)
    {
        foreach (Bits layer in Layers) layer.Draw(time, Length, Loops, strength, canvas);
    }
}
