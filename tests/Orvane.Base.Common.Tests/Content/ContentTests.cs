/*
 * Runs ContentCheck over the game's real tables and expects an empty list of problems, then shows
 * that the check can fail: each known mistake, planted in one table, must turn up in the list by
 * its message. ContentCheck.Run takes any ITableSource, so Misprint and SpreadsheetTables wrap
 * GameContent.Tables and change the bytes on their way out, while the files on disk stay as they
 * are. The comma test goes round that path and reads the CSV files directly, because surplus
 * commas would vanish in the reader without a problem being listed.
 */
using System.Text;

namespace Orvane.Base.Common.Tests.Content;

public class ContentTests
{
    /// <summary>
    /// The culture matters because some write numbers differently: German uses a comma where the
    /// tables have a decimal point. A parser that followed the culture of the device would read
    /// other values from the same files.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("de-DE")]
    [InlineData("ko-KR")]
    public void AllTablesAreSound(string culture)
    {
        using DeviceSettings device = new(culture: culture);
        List<string> problems = ContentCheck.Run(GameContent.Tables);
        // A mistake in a widely used row can lead to a long list, so the failure message shows no
        // more than the first 100 problems, one on each line.
        Assert.True(problems.Count == 0, string.Join('\n', problems.Take(100)));
    }

    /// <summary>The reader ignores what a comma in a text pushes beyond the last column.</summary>
    [Fact]
    public void CommasInTextsAreEscaped() =>
        Assert.All(Directory.GetFiles(ContentFolder.Root, "*.csv", SearchOption.AllDirectories), path =>
        {
            string[] lines = File.ReadAllLines(path);
            // The header sets the limit. With 4 commas in it there are 5 columns, and a line with
            // 5 commas fails; a line with fewer passes. Commas are counted without regard to
            // quotes, so even a quoted comma in a text counts as one too many.
            int columns = lines[0].AsSpan().Count(',');
            Assert.DoesNotContain(lines, line => line.AsSpan().Count(',') > columns);
        });

    /// <summary>
    /// Each row names a table, a piece of its text, the misprint that replaces it and a fragment of
    /// the expected problem. The piece must occur in the real table, or nothing changes and the
    /// expected problem is missing. A leading \n ties a piece to the start of a line. In the
    /// DropSetSpec_Data row for quest 36, 12 at weight 100 yield on average what 1 at weight 1200
    /// did, and 850 becomes 1950 so that the weights still add up to 2850; only the rarer drop is
    /// left to make the quest longer.
    /// </summary>
    [Theory]
    [InlineData("StageSpec_Scenario", "Cave_Easy_02,Cave_02,", "Cave_Easy_02,Cave_02,-", "StageSpec_Scenario line 3 (Cave_Easy_02): ")]
    [InlineData("HeroSpec_Data", ",BreadKnife,", ",Breadknife,", "Breadknife does not exist")]
    [InlineData("LobbySpec_Data", "\n3,", "\nthree,", "LobbySpec_Data")]
    [InlineData("PubRequestSpec_Main", ",HonorShop,", ",None,", "PubRequestSpec_Main: nothing opens HonorShop")]
    [InlineData("WaveSpec_Data", "FatRatLeader_01", "FatRat_01", "(Cave_Easy_01): row => type == StageType.Infinite || EndsWithItsBoss(row)")]
    [InlineData("WaveSpec_Data", "\nCave_Easy_01,2,6,0,", "\nCave_Easy_01,2,0,0,", "the times of Cave_Easy_01")]
    [InlineData("WaveSpec_Data", "\nCave_Easy_01,3,12,1,", "\nCave_Easy_01,3,14,1,", "the waves of Cave_Easy_01 leave strong heroes waiting")]
    [InlineData("WaveSpec_Data", "\nCave_Easy_01,2,6,0,", "\nCave_Easy_01,2,6,8,", "HighestWaveLevel")]
    [InlineData("WaveSpec_Data", "_Bonus,1001,", "_Bonus,1,", "HasBonusWaves")]
    [InlineData("StageSpec_Scenario", "\n15,Cave_Easy_15,", "\n16,Cave_Easy_15,", "dungeon (1, Easy) needs 15 stages in order")]
    [InlineData("StageSpec_Guerrilla", "\n3,", "\n99,", "StageSpec_Guerrilla line 4 (GoblinGold_Hard): row => ScenarioStages.Any")]
    [InlineData("StageSpec_Event", ",Summer,3", ",Summer,1", "row.EventIndex")]
    [InlineData("AdventTimeSpec_Data", "2026-01-19", "2026-01-20", "every other Monday")]
    [InlineData("AdventSpec_Reward", ",HonorDuchessThump_01,", ",HonorSquireDob_01,", "AdventSpec_Reward line 7 (6): row => StarsOf(row)")]
    [InlineData("AttendSpec_Data", ",Gem,10,", ",Medal,10,", "CalendarCanShow")]
    [InlineData("CashshopSpec_CashShop", ".02.event", ".event", "10001 must be the discount")]
    [InlineData("CashshopSpec_Package", ",TranscendStone,", ",Gem,", "HoldsWhatItsOfferShows")]
    [InlineData("PubRequestSpec_Event", "Branch,,2,", "Branch,,0,", "PubRequestSpec_Event line 2")]
    [InlineData("ItemGenSpec_Option", ",EnemyDodgeDown,", ",DrainLife,", "(6): row => StatSources.Options")]
    [InlineData("FormationSpec_Data", ",101,103", ",12,103", "SkillSpec_PassiveSkill line 57 (12 1): formations can only give")]
    [InlineData("SkillSpec_PassiveSkill", ",PartyAll,PhysicalAtk,PartyAll,HP,", ",PartyAll,PhysicalAtk,Self,HP,", "BothHalvesWork")]
    [InlineData("BuffSpec_Data", ",Thorn,", ",None,", "(Thorns): row => BuffSpecManager.FactorsOf")]
    [InlineData("DropSetSpec_Data", ",500030,", ",500029,", "500030 is needed, but no stage or exploration drops it")]
    [InlineData("DropSetSpec_Data", ",150007,", ",150006,", "(150007): DropPlace tells the truth")]
    [InlineData("ItemGenSpec_BaseItem", ",Drop_Dungeons,Drop_Dismantle,,", ",Drop_Dismantle,,,", "(640301): DropPlace tells the whole truth")]
    [InlineData("ItemGenSpec_BaseItem", ",Drop_Exploration,,,Use_Sell,", ",Drop_Exploration,,,Use_Upgrade,", "(650001): UsePlace tells the truth")]
    [InlineData("PubRequestSpec_Main", ",111010,1,", ",111010,2,", "(20): row => ItemsShownFor(row)")]
    [InlineData("PubRequestSpec_Main", ",Item,,QuestOpen,Main_05_Open,", ",Hero,,QuestOpen,Main_05_Open,", "(5): GivesAHeroByName")]
    [InlineData("PubRequestSpec_Main", ",10,850,", ",10,0,", "quest 4 costs more honor points")]
    [InlineData("PubRequestSpec_Main", ",670001,4,", ",660001,4,", "quest 21 takes")]
    [InlineData("PubRequestSpec_Main", ",600105,3,", ",600105,0,", "quest 22 takes")]
    [InlineData("PubRequestSpec_TypeActing", ",Cave_Easy_02,", ",Cave_Easy_01,", "quest 1 repeats a stage")]
    [InlineData("PubRequestSpec_TypeActing", ",Woods_Easy_04,", ",Woods_Easy_02,", "quest 16 asks for a stage that may have been won before")]
    [InlineData("PubRequestSpec_TypeActing", ",Cave_Easy_03,", ",Cave_Easy_04,", "quest 2 asks for something that is not open")]
    [InlineData("ExplorationSpec_Data", ",exploration_coast_1,20,", ",exploration_coast_1,90,", "quest 25 makes the player wait")]
    [InlineData("InnManagementSpec_Data", ",28000,", ",280000,", "quest 44 takes")]
    [InlineData("DropSetSpec_Data", "500004,1,1200,500006,1,500,500026,1,160,640401,1,120,700301,1,20,850",
        "500004,12,100,500006,1,500,500026,1,160,640401,1,120,700301,1,20,1950", "quest 36 takes")]
    [InlineData("PubRequestSpec_Data", ",Peak_Easy_01,", ",Cave_Easy_01,", "commission 7 comes before it can be done")]
    [InlineData("PubRequestSpec_TypeCollecting", "\n7,500023,4,", "\n7,500023,6,", "commission 6 takes 10 wins")]
    [InlineData("AlchemySpec_Data", ",60,500019,2,", ",60,500028,2,", "a recipe of the first level comes before its materials")]
    public void AMistakeIsFoundAndNamed(string table, string right, string wrong, string expected)
    {
        List<string> problems = ContentCheck.Run(new Misprint(table, right, wrong));
        // One mistake may break several rules at once, so the expected problem only has to be
        // among those found. Fragments that quote a condition, such as "row =>
        // StatSources.Options", must be changed along with the condition in the check.
        Assert.Contains(problems, problem => problem.Contains(expected));
    }

    [Fact]
    public void ATableFromASpreadsheetHidesNoColumn()
    {
        // Saying that no column is read makes the check report columns by name, which turns the
        // list into a record of the columns that the reader saw.
        List<string> all = ContentCheck.Run(GameContent.Tables, isRead: _ => false);
        // Guards the comparison below, which two empty lists would pass as well.
        Assert.Contains("HeroSpec_Data: nothing reads SetID", all);
        Assert.Equal(all, ContentCheck.Run(new SpreadsheetTables(), isRead: _ => false));
    }

    /// <summary>
    /// Passes on the real tables but for the named one, in which the right text gives way to the
    /// wrong one.
    /// </summary>
    private sealed class Misprint(string table, string right, string wrong) : ITableSource
    {
        public byte[]? Find(string name)
        {
            byte[]? text = GameContent.Tables.Find(name);
            // Replace is case-sensitive and changes every occurrence, so a short piece of text may
            // alter more rows than the one in mind. The named table must exist, since GetString
            // throws on null.
            return name == table ? Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(text!).Replace(right, wrong)) : text;
        }
    }

    /// <summary>With a byte order mark and the line ends of Windows.</summary>
    private sealed class SpreadsheetTables : ITableSource
    {
        /// <summary>
        /// GetBytes adds no byte order mark of its own, so the mark is put in front as a character.
        /// A reader that kept it would see it as part of the first column's name, and a kept \r
        /// would stick to the last one. A table that is not found stays null.
        /// </summary>
        public byte[]? Find(string name) => GameContent.Tables.Find(name) is { } text
            ? Encoding.UTF8.GetBytes('\uFEFF' + Encoding.UTF8.GetString(text).Replace("\n", "\r\n"))
            : null;
    }
}
