/*
 * Reads the tables once, in the constructor, and keeps them for lookups by the rest of the server.
 * Each table goes through the local function Read, which wraps the source and a table name in a
 * loader for the manager that needs it. Heroes and items share the one Random handed in, so their
 * draws come from a single sequence.
 */
using Orvane.Base.Common.Heroes;
using Orvane.Base.Common.Items;
using Orvane.Base.Common.Spec;

namespace Quillmoor.Server;

/// <summary>The server's own copy of the game's tables and the rules that stand on them.</summary>
internal sealed class GameTables
{
    private readonly List<PlayerLevelSpec> playerLevels;
    private readonly LangSpec maintenanceNotice;

    public GameTables(ITableSource source, Random random)
    {
        Constants = new QuillmoorConstantSpecManager(Read<QuillmoorConstantSpec>("QuillmoorConstants_Data"), isZev: false).Constants;
        playerLevels = Read<PlayerLevelSpec>("PlayerExpSpec_Data").GetAllSpecList();
        // Single throws unless the table has exactly one row, which stops the construction.
        maintenanceNotice = Read<LangSpec>("ServerMaintenanceSpec_Data").GetAllSpecList().Single();
        Heroes = new HeroSpecManager(Read<HeroSpec>("HeroSpec_Data"), Read<HeroPersonalitySpec>("HeroSpec_Personality"), random);
        Skills = new SkillSpecManager(Read<SkillSpec>("SkillSpec_Data"));
        PassiveSkills = new PassiveSkillSpecManager(Read<PassiveSkillSpec>("SkillSpec_PassiveSkill"));
        Items = new ItemGenSpecManager(source, random);

        SpecLoader<T> Read<T>(string name) where T : class, new() => new(source, name);
    }

    public QuillmoorConstants Constants { get; }
    public HeroSpecManager Heroes { get; }
    public SkillSpecManager Skills { get; }
    public PassiveSkillSpecManager PassiveSkills { get; }
    public ItemGenSpecManager Items { get; }

    /// <summary>
    /// Level 1 is row 0, and levels past the table get its last row: with 60 rows, level 75 reads
    /// index 59. Levels start at 1, and the rows must be in the order of levels.
    /// </summary>
    public int MaxStamina(int accountLevel) => playerLevels[Math.Min(accountLevel, playerLevels.Count) - 1].MaxStamina;

    /// <summary>Why the doors are closed; in English where the language has no text.</summary>
    public string MaintenanceNotice(LanguageType language) => maintenanceNotice.In(language) ?? maintenanceNotice.English;
}
