/*
 * Holds the art of figures to the game's tables: names read from their rows have to lead to a
 * design, to a body with its clips and to a face icon. Other tests bound the triangles of each
 * figure, look for broken corners in portraits and compare docs/hero.md with the sources and with
 * a figure that is built on the spot. The base class empties the scene before a test and fails it
 * afterwards if anything was logged, so a test can fail although its own assertions hold. Only the
 * test of Recent needs no figures at all.
 */
using System.Text.RegularExpressions;
using Orvane.Base.Common;
using Quillmoor.Art.Bundles;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Portraits;
using static Quillmoor.Art.Tests.ContentTables;

namespace Quillmoor.Art.Tests.Figures;

public sealed class FigureArtTests : FigureTest
{
    [Fact]
    public void EveryRowHasADesignOfItsKindCallingAndGrade()
    {
        foreach (Dictionary<string, string> row in Rows("HeroSpec_Data"))
        {
            Design? design = Designs.Find(row["ActorName"]);
            // Both sides of the comparison are booleans: a monster's row needs a species with a
            // kind, and any other row needs one without.
            Assert.True(design is not null && design.Species.Kind is not null == (row["ActorType"] == "Monster"), row["ActorName"]);
            // The class has to be spelt like the calling, and a design of grade 2 has to stand in
            // a row with "Grade2".
            if (row["ActorType"] == "Hero") Assert.Equal((row["HeroClassType"], row["Grade"]), (design.Calling.ToString(), $"Grade{design.Grade}"));
        }

        // An unknown name gives null instead of an exception, and so does a known person with a
        // number that nobody has.
        Assert.Null(FigureArt.Layout("Nobody_01"));
        Assert.Null(FigureArt.Layout("Tansy_96"));
    }

    [Fact]
    public void TwelveKindsOfMonstersHaveABossAndLesserOnes()
    {
        // Each group holds one boolean a row, true for a boss, so a kind passes only if it
        // contains both values.
        IGrouping<string, bool>[] kinds = [.. Rows("HeroSpec_Data").Where(row => row["ActorType"] == "Monster")
            .GroupBy(row => Designs.Find(row["ActorName"])!.Species.Kind, row => row["IsBoss"] == "True")];
        Assert.True(kinds.Length >= 12);
        Assert.All(kinds, kind => Assert.True(kind.Contains(true) && kind.Contains(false), kind.Key));
    }

    [Fact]
    public void TheBundlesGiveEveryBodyItsClipsAndItsFace()
    {
        FigureArt.Register();
        // Two bundles of one name would already throw here, because the names become keys.
        Dictionary<string, Bundle> bundles = GameBundles.All(ContentFolder.Tables).ToDictionary(bundle => bundle.Name);
        foreach (Dictionary<string, string> row in Rows("HeroActorPrefabSpec_Data"))
        {
            string name = row["UniqueName"];
            // The bundle holds a function that lays the body out, not a finished object, so it has
            // to be built before anything can be looked up in it.
            SceneObject body = Scene.Build(bundles[BundleNames.Of(BundleNames.Prefab, name)].Get<Func<SceneObject>>("Set")!);
            Assert.Equal(name, Assert.Single(body.FindAll<MeshBody>()).Owner.Name);
            // Clips come from the bundle of the row named in VariantFrom, which need not be the
            // body's own name. Both lists are sorted, as only the names count and not their order.
            IEnumerable<Clip> lent = bundles[BundleNames.Of(BundleNames.Animation, row["VariantFrom"])].GetAll<Clip>();
            Assert.Equal(body.Find<ClipPlayer>()!.ClipNames.Order(), lent.Select(clip => clip.Name).Order());
            body.DestroyNow();
        }

        string[] faces = [.. Rows("HeroSpec_Data").Select(row => row["FaceIconName"]).Distinct()];
        // Painting runs in parallel, but AsOrdered keeps the pictures in the order of the names.
        // Zip below pairs them by position and would otherwise blame the wrong icon.
        Picture[] pictures = [.. faces.AsParallel().AsOrdered().Select(name =>
            bundles[BundleNames.Of(BundleNames.FaceIcon, name)].Get<Texture>(name)!.Patches.Single().Picture)];
        foreach ((string name, Picture face) in faces.Zip(pictures))
        {
            // Every fourth byte is the alpha, so this is the covered share of the icon: 0 for an
            // empty picture and 1 for one without any transparent edge, and both fail.
            double filled = Enumerable.Range(0, face.Width * face.Height).Average(pixel => face.Pixels[pixel * 4 + 3] / 255.0);
            Assert.True(filled is > .35 and < .97, $"{name} fills {filled:P0} of its icon");
        }

        // Pixels are compared as text because arrays are only equal by reference; two names with
        // the same face make the count too small.
        Assert.Equal(faces.Length, pictures.Select(face => Convert.ToBase64String(face.Pixels)).Distinct().Count());
    }

    /// <summary>Forty stand in one picture, so each has to be small.</summary>
    [Fact]
    public void FiguresOfTheRoomsAreSmallAndGrowRicher()
    {
        int[] first = [.. FigureArt.People.Concat(FigureArt.Monsters).Select(name => FigureArt.Triangles(name, isFar: true))];
        Assert.True(first.Average() < 900 && first.Max() < 1300, $"{first.Average()} on average, {first.Max()} at most");
        foreach (string hero in FigureArt.Heroes)
        {
            // Replacing the last character turns Tansy_01 into Tansy_01, Tansy_02 and Tansy_03;
            // each form needs more triangles than the one before.
            int[] forms = [.. "123".Select(form => FigureArt.Triangles(hero[..^1] + form, isFar: true))];
            Assert.True(forms[0] < forms[1] && forms[1] < forms[2] && forms[2] < 1800, $"{hero}: {string.Join(", ", forms)}");
        }
    }

    /// <summary>Finer than any body; a lost corner would tear a hole into the picture.</summary>
    [Fact]
    public void EverybodyCanBeCarvedForAPortrait()
    {
        // Names that end in _01 are raised to their third form; all others are taken as they are.
        IEnumerable<string> richest = FigureArt.People.Select(name => name.EndsWith("_01", StringComparison.Ordinal) ? name[..^1] + "3" : name);
        Assert.Empty(richest.Concat(FigureArt.Monsters).AsParallel().Where(HasLostCorners));

        // One coordinate that is infinite or not a number makes the whole sum so, which is why a
        // single check covers all three.
        static bool HasLostCorners(string name) =>
            new Sitter(Sculpture.Of(Designs.Find(name)!, Mood.Calm), scale: 1).Places.Any(at => !float.IsFinite(at.X + at.Y + at.Z));
    }

    [Fact]
    public void OnlyTheMostRecentAreKept()
    {
        List<int> made = [];
        Recent<int, int> recent = new(2, key => { made.Add(key); return -key; });
        // With room for two, 1 and 2 are made, 1 is found and counts as recent again, 3 pushes out
        // 2, 1 is still there, and 2 has to be made once more. If the oldest entry went instead of
        // the least used, 3 would push out 1.
        foreach (int key in (int[])[1, 2, 1, 3, 1, 2]) Assert.Equal(-key, recent[key]);
        Assert.Equal([1, 2, 3, 2], made);
    }

    [Fact]
    public void ThePageOnHeroesIsTrue()
    {
        string project = Path.GetDirectoryName(ContentFolder.Root)!, page = File.ReadAllText(Path.Combine(project, "docs", "hero.md"));
        // Matches table rows whose first cell is a path with a slash and whose second cell begins
        // with code. Some line of that file has to start with that code, without indentation.
        MatchCollection files = Regex.Matches(page, @"^\| `(\S+/\S+)` \| `(\S+)` ", RegexOptions.Multiline);
        Assert.NotEmpty(files);
        foreach (Match file in files)
            Assert.Contains(File.ReadLines(Path.Combine(project, file.Groups[1].Value)), line => line.StartsWith(file.Groups[2].Value));
        // The page quotes this design word for word, so changing Tansy means changing the page.
        Assert.Contains("Tansy:" + Designs.People["Tansy"], page);

        // Keeps only the first cell of each row from the table of objects onwards; without that
        // heading the slice throws.
        string objects = string.Concat(Regex.Matches(page[page.IndexOf("| Object")..], @"^\|[^|]+", RegexOptions.Multiline));
        SceneObject body = Make("Tansy_01");
        // The figure's root is left out, as the page lists only what hangs below it. Sorting keeps
        // duplicates, so a name that occurs twice has to be listed twice.
        IEnumerable<string> names = body.FindObjects(_ => true).Where(one => one != body).Select(one => one.Name);
        Assert.Equal(Regex.Matches(objects, @"`(\w+)`").Select(name => name.Groups[1].Value).Order(), names.Order());
    }
}
