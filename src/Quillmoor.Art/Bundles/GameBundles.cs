/*
 * Turns folders of tables into the bundles that players download, and keeps a folder of those
 * bundles up to date. All yields them one by one: first the raw text of the tables, then a bundle
 * for each asset name that Assets reads out of them, and last the bodies and the clips they
 * borrow. Pack writes what All yields and leaves a stamp of what it wrote and what it was made
 * from. The next call to Pack compares that stamp with the folder and the tables, and does nothing
 * if both still agree.
 */
using Kestrom.Engine.Files;
using Orvane.Base.Common;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Buff;
using Orvane.Network.API.Definitions.ItemGen;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Spec.Arcade;
using Quillmoor.Art.Effects;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Art.Bundles;

/// <summary>Everything that players download: each table, and each asset that the tables name, in a bundle of its own.</summary>
public static class GameBundles
{
    /// <summary>Tables that only the server reads, or that come with the program.</summary>
    private static readonly string[] notPatched =
    [
        "SoundSpec_BGM", "SoundSpec_Settings", "IntroSceneSpec_Data", "LangSpecIntro_Data", "LangSpecTip_Data",
        "CouponSpec_Data", "CouponSpec_Reward", "ServerMaintenanceSpec_Data", "ServerLetterSpec_Data", "ServerChatNoticeSpec_Data",
        "ServerGuildSpec_Data",
    ];

    /// <param name="folders">Where the tables lie.</param>
    public static IEnumerable<Bundle> All(params string[] folders)
    {
        foreach (string file in folders.SelectMany(Directory.GetFiles))
        {
            string name = Path.GetFileNameWithoutExtension(file);
            // Leaving a table out here only saves its text bundle. SoundSpec_Settings, for one, is
            // still read further down, where its rows name the sounds.
            if (!notPatched.Contains(name)) yield return One(BundleNames.Text, "text", name, File.ReadAllBytes(file));
        }

        FolderTableSource tables = new(folders);
        HashSet<string> known = new(StringComparer.Ordinal);
        // The test for known names comes last, so blanks and "none" never enter the set. The key
        // is made of kind and name together: an icon that an item and a medal share comes out
        // once. The first one met wins, so the order in Assets decides which asset a prefab name
        // gets if two tables use it.
        foreach ((string kind, string asset, string name) in Assets(tables))
            if (!string.IsNullOrEmpty(name) && name is not ("none" or "None") && known.Add(BundleNames.Of(kind, name)))
                yield return One(kind, asset, name, []);

        // Kept as a list because it is walked twice, once for the bodies and once for those who
        // lend them clips.
        List<HeroActorPrefabSpec> bodies = [.. new SpecLoader<HeroActorPrefabSpec>(tables, "HeroActorPrefabSpec_Data").GetAllSpecList()];
        foreach (HeroActorPrefabSpec body in bodies)
            yield return new(BundleNames.Of(BundleNames.Prefab, body.UniqueName), FigureArt.BodyEntries(body.UniqueName));
        // Several bodies may borrow from one lender, whose clips need only one bundle. A
        // VariantFrom that has no design yields nothing.
        foreach (string lender in bodies.Select(body => body.VariantFrom).Distinct().Where(name => Designs.Find(name) is not null))
            yield return new(BundleNames.Of(BundleNames.Animation, lender), FigureArt.ClipEntries(lender));
    }

    /// <summary>Writes the bundles to a folder, unless it has them already.</summary>
    public static void Pack(string folder, params string[] tables)
    {
        // Describe sorts its lines ordinally, so the order in which the disk lists the tables
        // cannot make equal sources look different.
        string stamp = Path.Combine(folder, "contents"), sources = Describe(tables);
        if (IsWhole(folder, stamp, sources)) return;
        Patience.Long.Empty(folder);
        // Blocks until the last bundle is written. A failed write throws here, before the new
        // stamp is made.
        Parallel.ForEachAsync(All(tables), Write).GetAwaiter().GetResult();
        // The sources come last, so that a stamp which was cut short vouches for nothing.
        File.WriteAllText(stamp, string.Concat(new DirectoryInfo(folder).GetFiles().Select(file => SizeAndName(file) + "\n")) + "\n" + sources);

        // Runs on several threads at once, each with a file of its own, so no two bundles of a run
        // may share a name. The work is done by the time it returns, hence the completed task.
        ValueTask Write(Bundle bundle, CancellationToken stop)
        {
            using FileStream file = File.Create(Path.Combine(folder, bundle.Name));
            bundle.Write(file);
            return default;
        }
    }

    // A fault of the disk may cut a file or lose it. What somebody has added is welcome.
    private static bool IsWhole(string folder, string stamp, string sources) =>
        File.Exists(stamp)
        && Patience.Long.Try(() => File.ReadAllText(stamp)).Split("\n\n") is [string files, string packed]
        && packed == sources
        && new DirectoryInfo(folder).GetFiles().Select(SizeAndName).ToHashSet().IsSupersetOf(files.Split('\n'));

    /// <summary>
    /// One line of the stamp, such as "120 hero". Pack writes these lines, an empty line and then
    /// the sources; IsWhole splits at the empty line and looks up each line among the files
    /// present, so both have to use the same format.
    /// </summary>
    private static string SizeAndName(FileInfo file) => FormattableString.Invariant($"{file.Length} {file.Name}");

    /// <summary>
    /// All templates of a bundle share the same data. Only text brings bytes along; other assets
    /// pass an empty array and are told apart by asset and template.
    /// </summary>
    private static Bundle One(string kind, string asset, string name, byte[] data) =>
        new(BundleNames.Of(kind, name), TemplatesOf(asset, name).Select(template => new BundleEntry(asset, template, data)));

    /// <summary>
    /// A level puts three entries into its one bundle, told apart by suffix; anything else has a
    /// single entry under its own name.
    /// </summary>
    private static string[] TemplatesOf(string asset, string name) =>
        asset != "level" ? [name]
        : [name + BundleNames.LevelTemplate, name + BundleNames.LateLevelTemplate, name + BundleNames.UnlitLevelTemplate];

    /// <summary>
    /// Gives the raw cells, with blanks and repeats still among them; All sifts them.
    /// </summary>
    private static IEnumerable<(string Kind, string Asset, string Name)> Assets(ITableSource tables)
    {
        // Flattens rows into cells: 10 rows with 6 language columns make 60 names, some of them
        // perhaps null.
        IEnumerable<string?> Cells<T>(string table, Func<T, string?[]> columns) where T : class, new() =>
            new SpecLoader<T>(tables, table).GetAllSpecList().SelectMany(columns);

        IEnumerable<(string, string, string)> Named(string kind, string asset, IEnumerable<string?> names) =>
            names.Select(name => (kind, asset, name ?? ""));

        // The list is filled at once, so these tables are all read before the first asset bundle
        // comes out. The kind goes into the bundle's name, while the asset says what its entry is:
        // flags and item icons differ in kind, yet both are textures.
        return
        [
            .. Named(BundleNames.Prefab, "atlas",
                Cells<AtlasAssetSpec>("AssetSpec_atlas", row => [row.Korean, row.Chinese, row.English, row.Japanese, row.Spanish, row.Portuguese])),
            .. Named(BundleNames.Prefab, "level", Cells<LevelActorSpec>("LevelActorSpec_Data", row => [row.AssetName, row.AssetNameForSummerEvent])),
            .. Named(BundleNames.Prefab, "prop", Cells<PropActorSpec>("PropActorSpec_Data", row => [row.UniqueName])),
            .. Named(BundleNames.Prefab, "effect", EffectBook.Downloaded),
            .. Named(BundleNames.Texture, "texture",
                Cells<TextureSpec>("AssetSpec_texture", row => [row.Korean, row.Chinese, row.English, row.Japanese])),
            .. Named(BundleNames.CountryFlag, "texture", Flags.Names),
            .. Named(BundleNames.GuildLogo, "texture", GuildLogos.Names),
            .. Named(BundleNames.FaceIcon, "face", Cells<HeroSpec>("HeroSpec_Data", row => [row.FaceIconName])),
            .. Named(BundleNames.ItemIcon, "texture", Cells<ItemGenBaseSpec>("ItemGenSpec_BaseItem", row => [row.IconName, row.IconName2])),
            .. Named(BundleNames.ItemIcon, "texture",
                Cells<ArcadeSlotSpec>("ArcadeSpec_Slot", row => row.BonusType == BonusType.Medal ? [row.IconName] : [])),
            .. Named(BundleNames.SkillIcon, "texture", Cells<SkillSpec>("SkillSpec_Data", row => [row.UiIconName])),
            .. Named(BundleNames.SkillIcon, "texture", Cells<PassiveSkillSpec>("SkillSpec_PassiveSkill", row => [row.SkillIcon])),
            .. Named(BundleNames.SkillIcon, "texture", Cells<BuffSpec>("BuffSpec_Data", row => [row.IconName])),
            .. Named(BundleNames.AudioClip, "sound", Cells<SoundSourceSettingSpec>("SoundSpec_Settings", row => [row.UniqueName])),
        ];
    }

    // Other tables or another version of this assembly make other bundles.
    private static string Describe(string[] tables) => string.Join('\n', tables.SelectMany(folder => new DirectoryInfo(folder).GetFiles())
        .Select(file => $"{file.Name} {file.Length} {file.LastWriteTimeUtc.Ticks}").Order(StringComparer.Ordinal)
        .Prepend(typeof(GameBundles).Module.ModuleVersionId.ToString()));
}
