using System.Numerics;

namespace Quillmoor.Art.Figures;

internal sealed partial class Person
{
    private static readonly Dictionary<string, Action<Person, Piece>> Hats = new(StringComparer.Ordinal)
    {
        ["band"] = (me, _) => me.Ring([new(.345f, .1f), new(.378f, .11f), new(.372f, .168f), new(.33f, .17f)], 6, me.hatColor),
        ["helm"] = (me, _) =>
        {
            me.Dome(me.metal);
            me.Plume(me.hatColor);
        },
    };

    /// <summary>A steel cap with a rim and a crest.</summary>
    private void Dome(uint steel)
    {
        On(Bone.Head, Glossy);
        Shell(1.13f, 28, .41f, Palette.Dark(steel, .12f), Palette.Light(steel, .3f), 18, 8);
        Ring([new(.375f, -.11f), new(.408f, -.11f), new(.408f, -.05f), new(.375f, -.04f)], 28, trim);
        if (!IsFar) Rod(new(0, 1.46f, .2f), new(0, 1.46f, -.24f), .035f, .035f, trim, 7);
        foreach (int side in (int[])[1, -1]) Oval(new(side * .385f, 1.12f, .02f), new(.045f, .085f, .085f), trim, 9, 6);
    }

    private void Plume(uint color)
    {
        On(Bone.Tip);
        Rod(new(0, 1.5f, .02f), new(0, 1.69f, -.14f), .05f, .105f, color, 9);
        Rod(new(0, 1.69f, -.14f), new(0, 1.48f, -.44f), .105f, .02f, Palette.Light(color, .2f), 9);
    }
}
