namespace Quillmoor.Art.Figures;

internal sealed partial class Person
{
    private static readonly HashSet<string> Marks = ["elf", "bigears", "lashes", "grumpy", "worried", "brows", "freckles"];

    private static readonly Dictionary<string, Action<Person, Piece>> Extras = new(Marks.Select(mark => KeyValuePair.Create<string, Action<Person, Piece>>(mark, (_, _) => { })), StringComparer.Ordinal)
    {
        ["cape"] = (me, it) => me.Cape(it.Color ?? me.second),
    };

    /// <summary>What a hero has earned by growing.</summary>
    private void DrawFinery()
    {
        if (design.Form > 1 && !design.Has("cape")) Cape(second);
    }

    private void Cape(uint cloth)
    {
        On(Bone.Back);
        Wrap([new(.33f, .1f), new(.3f, .3f), new(.25f, .52f), new(.19f, .72f), new(.13f, .79f)], 104, 256, Palette.Dark(cloth, .2f), Palette.Light(cloth, .08f), Palette.Dark(cloth, .3f), 12);
        On(Bone.Torso, Glossy);
        foreach (int side in (int[])[1, -1]) Ball(new(side * .125f, .755f, .085f), .036f, trim, 8, 5);
    }
}
