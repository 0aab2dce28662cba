/*
 * Checks the texts of the game against one another, against the tables that name them and against
 * the source code that uses them. Tests that look at texts go through Read, which loads one table
 * by name and gives each row as its name and its English, Spanish and Portuguese, in that order,
 * so 0, 1 and 2 stand for the languages. TableNames lists what there is to read, in the folder of
 * texts and among the tables. Nothing is changed or kept between tests, so their order does not
 * matter. Where a test gathers faults in a list, it fails once and shows them together.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Orvane.Base.Common.Tests.Texts;

/// <summary>Reads every text that ships with the game in the languages that are written: English, Spanish and Portuguese.</summary>
public partial class ContentTextsTests
{
    /// <summary>
    /// Looked for as one piece in the first line of a table, so a table whose three languages stand
    /// apart or in another order is not taken for one with texts.
    /// </summary>
    private const string TranslatedColumns = "English,Spanish,Portuguese";

    private static readonly string folder = ContentFolder.Texts;
    /// <summary>
    /// The numbers 1 to 9 fill the places {0} to {8}. A text with {9} finds no value and is
    /// reported as a bad format.
    /// </summary>
    private static readonly object[] values = [.. Enumerable.Range(1, 9).Select(i => (object)i)];

    public static TheoryData<string> Tables => [.. TableNames];

    /// <summary>Letters, guilds and events have their texts beside their numbers.</summary>
    private static IEnumerable<string> TableNames => Directory.GetFiles(folder, "*.csv")
        .Concat(Directory.GetFiles(ContentFolder.Tables, "*.csv").Where(f => File.ReadLines(f).First().Contains(TranslatedColumns)))
        .Select(f => Path.GetFileNameWithoutExtension(f)).Order();

    /// <summary>
    /// Looks at the raw lines first and at the parsed rows after, and adds to one list of faults,
    /// so that a single run shows whatever is wrong with the table.
    /// </summary>
    [Theory]
    [MemberData(nameof(Tables))]
    public void EveryTextIsTranslatedAlike(string table)
    {
        // A name may belong to either folder; the folder of texts is tried first, then that of the
        // tables.
        string path = Path.Combine(folder, table + ".csv");
        string[] lines = File.ReadAllLines(File.Exists(path) ? path : Path.Combine(ContentFolder.Tables, table + ".csv"));
        int columns = lines[0].Split(',').Length;
        // The split knows nothing of quotes, so a comma within a text counts even when quoted.
        // Under four columns, the line "Hi, you,Hola,Oi,Greeting" gives five pieces and is
        // reported.
        List<string> faults = lines.Where(l => l.Split(',').Length != columns).Select(l => "a bare comma: " + l).ToList();

        List<(string? Name, string?[] Texts)> rows = Read(table);
        faults.AddRange(rows.GroupBy(r => r.Name).Where(g => g.Count() > 1).Select(g => g.Key + " stands there twice"));
        foreach ((string? name, string?[] texts) in rows)
        {
            // Has to come before the other checks, which measure and search each text and would
            // throw on null. A row that lacks a language gets this one fault and no more.
            if (texts.Any(string.IsNullOrEmpty))
            {
                faults.Add(name + " lacks a language");
                continue;
            }
            string english = texts[0]!;
            if (LooseUnit().IsMatch(english)) faults.Add($"{name} writes a length of time unlike the others, as in 5m: {english}");
            foreach (string? text in texts)
            {
                // Signs come sorted, so their order is free but their number is not: a translation
                // with {0} twice does not match an English text that has it once.
                if (!Signs(text!).SequenceEqual(Signs(english))) faults.Add($"{name} has other places to fill, tags or line breaks: {text}");
                // Compares how many colors are opened with how many are closed, not where they
                // stand.
                if (Opening().Count(text!) != Regex.Count(text!, @"\[-\]")) faults.Add($"{name} leaves a color open: {text}");
                // The larger of two allowances counts. Up to 25 letters it is ten more: 20 letters
                // may become 30. From 26 letters on it is 35 percent and one more: 60 letters may
                // become 82.
                if (text!.Length > Math.Max(english.Length * 1.35 + 1, english.Length + 10)) faults.Add($"{name} will not fit: {text}");
                if (Formatted(text) is { } error) faults.Add($"{name}: {error}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>docs/words.md says which word each thing has. These are others for the same, or those of another continent.</summary>
    [Theory]
    [InlineData(1, "recompensas?|lámparas?|estufas?|ajustar|menas?|libro de visitas|setas?|bocadillos?|tablón|a por|puls[ae]|añadir|tejados?|Lv")]
    [InlineData(2, "recompensas?|lâmpadas?|ajustar|livro de visitas|siris?|Lv")]
    public void EachThingHasOneWord(int language, string others)
    {
        // The brackets make both word boundaries hold for each of the words. Without them the
        // first boundary would belong to the first word alone and the last to the last. As it is,
        // "ajustar" is found by itself but not within "reajustar".
        Regex unwanted = new($@"\b({others})\b", RegexOptions.IgnoreCase);
        Assert.DoesNotContain(TableNames.SelectMany(Read).Select(row => row.Texts[language]), text => unwanted.IsMatch(text!));
    }

    /// <summary>Days turn at midnight UTC, so half of the world would read the wrong name.</summary>
    [Theory]
    [InlineData(0, "Mondays?|Tuesdays?|Wednesdays?|Thursdays?|Fridays?|Saturdays?|Sundays?|weekends?")]
    [InlineData(1, "lunes|martes|miércoles|jueves|viernes|sábados?|domingos?|fin de semana")]
    [InlineData(2, "segundas?(-feira)?|terças?|quartas?|quintas?|sextas?|sábados?|domingos?|fim de semana")]
    public void NoNoticeNamesAWeekday(int language, string days)
    {
        Regex day = new($@"\b({days})\b", RegexOptions.IgnoreCase);
        // Some Portuguese names of days are ordinary words too, as segunda is also "second". A
        // table added here may therefore fail over a text that names no day.
        string[] tables = ["LangSpecNoticeTitle_Data", "LangSpecInformation_Data", "ConstString_Data", "CalendarSpec_Data"];
        Assert.DoesNotContain(tables.SelectMany(Read).Select(row => row.Texts[language]), text => day.IsMatch(text!));
    }

    /// <summary>In a fight, the one stands right above the other.</summary>
    [Fact]
    public void NoStageHasTheNameOfAFoe()
    {
        // The names of all three languages go into one set, so a stage fails even when its English
        // name is that of a foe in Spanish. Names must be equal to the letter, capitals included.
        HashSet<string?> foes = [.. Read("LangSpecHeroName_Data").SelectMany(row => row.Texts)];
        // Tables of stages are found by how their names begin, so a new one of that kind is
        // checked without a change here.
        Assert.DoesNotContain(TableNames.Where(table => table.StartsWith("LangSpecStageName")).SelectMany(Read), row => row.Texts.Any(foes.Contains));
    }

    /// <summary>A text that nobody wrote shows as nothing, without a word in the log.</summary>
    [Theory]
    [InlineData("HeroSpec_Data", "UiNameId", "HeroName")]
    [InlineData("HeroSpec_Data", "UiDescriptionId", "HeroDesc")]
    [InlineData("HeroSpec_Data", "Personality", "HeroPersonalityName")]
    [InlineData("HeroSpec_Data", "Personality", "HeroPersonalityDesc")]
    [InlineData("SkillSpec_Data", "UiNameId", "SkillName")]
    [InlineData("SkillSpec_Data", "UiDescriptionId", "SkillDesc")]
    [InlineData("SkillSpec_PassiveSkill", "UiNameId", "SkillName")]
    [InlineData("SkillSpec_PassiveSkill", "UiDescriptionId", "SkillDesc")]
    [InlineData("SpeechSpec_Data", "Speech", "Speech")]
    [InlineData("ItemGenSpec_BaseItem", "UiNameId", "ItemName")]
    [InlineData("ItemGenSpec_BaseItem", "DropPlace", "Location")]
    [InlineData("ItemGenSpec_BaseItem", "UsePlace", "Location")]
    [InlineData("InnManagementSpec_Data", "ClassNameId", "InnManagement")]
    [InlineData("InnManagementSpec_Data", "NextLevelStrUniqueName", "InnManagement")]
    [InlineData("InnManagementSpec_Data", "FloorInfoStrUniqueName", "InnManagement")]
    [InlineData("LevelActorSpec_Data", "UiId", "LevelActorName")]
    [InlineData("LevelActorSpec_Data", "MoreInfoUiId", "Information")]
    [InlineData("MenuSpec_Category", "UiNameId", "MenuCategory")]
    [InlineData("MenuSpec_Item", "UiNameId", "MenuItem")]
    [InlineData("PubRequestSpec_Main", "UiNameID", "PubRequestTitle")]
    [InlineData("PubRequestSpec_Main", "RequestDescriptionID", "PubRequestDesc")]
    [InlineData("PubRequestSpec_Main", "RequestClientDescriptID", "PubRequestClient")]
    [InlineData("PubRequestSpec_Main", "PubRequestCondition", "PubRequestCondition")]
    [InlineData("PubRequestSpec_Main", "OpenContentText", "PubRequestDesc")]
    [InlineData("PubRequestSpec_Data", "UiNameID", "PubRequestTitle")]
    [InlineData("PubRequestSpec_Data", "RequestDescriptionID", "PubRequestDesc")]
    [InlineData("PubRequestSpec_Data", "RequestClientDescriptID", "PubRequestClient")]
    [InlineData("PubRequestSpec_Data", "PubRequestCondition", "PubRequestCondition")]
    [InlineData("PubRequestSpec_Event", "UiNameID", "PubRequestTitle")]
    [InlineData("PubRequestSpec_Event", "RequestDescriptionID", "PubRequestDesc")]
    [InlineData("PubRequestSpec_TypePlaying", "MissionGuideMsg", "PubRequestDesc")]
    [InlineData("PubRequestSpec_TypeBranch", "BranchQuestDesc", "StoryScript")]
    [InlineData("PubRequestSpec_TypeBranch", "StoryScriptId", "StoryScript")]
    [InlineData("StoryScriptSpec_Data", "ScriptLangId", "StoryScript")]
    [InlineData("StoryScriptSpec_Data", "HeroNameLangId", "HeroName")]
    [InlineData("QuestSpec_Quest", "MissionTextID", "QuestMissionText")]
    [InlineData("QuestSpec_Quest", "AchieveTitleID", "QuestAchievementTitle")]
    [InlineData("StageSpec_Scenario", "UiStageNameId", "StageNameScenario")]
    [InlineData("StageSpec_Scenario", "DungeonUiNameId", "Location")]
    [InlineData("StageSpec_Weekly", "UiStageNameId", "StageNameWeekly")]
    [InlineData("StageSpec_Weekly", "UiTitleNameId", "TitleNameWeekly")]
    [InlineData("StageSpec_Guerrilla", "UiStageNameId", "StageNameGuerrilla")]
    [InlineData("StageSpec_Event", "UiStageNameId", "StageNameEvent")]
    [InlineData("StageSpec_Event", "UiTitleNameId", "TitleNameEvent")]
    [InlineData("AdventSpec_DungeonStage", "UiStageNameId", "StageNameAdvent")]
    [InlineData("AdventSpec_DungeonStage", "DungeonUiNameId", "Location")]
    [InlineData("AdventSpec_DungeonQuest", "UiTitleID", "Advent")]
    [InlineData("AdventSpec_DungeonQuest", "UiNameID", "Advent")]
    [InlineData("AdventSpec_DungeonQuest", "RequestDescriptionID", "Advent")]
    [InlineData("AdventSpec_QuestTypeRare", "ClearConditionDesc", "Advent")]
    [InlineData("ExplorationSpec_Data", "UiNameId", "Location")]
    [InlineData("ExplorationSpec_Data", "UiSubNameId", "Location")]
    [InlineData("FormationSpec_Data", "UIName", "FormationUiName")]
    [InlineData("CashshopSpec_CashShop", "UiNameID", "CashShop")]
    [InlineData("CashshopSpec_CashShop", "UiNameSubTextID", "CashShop")]
    [InlineData("CashshopSpec_Package", "Line2UiNameID", "CashShop")]
    [InlineData("CashshopSpec_Package", "Line3UiNameID", "CashShop")]
    [InlineData("InfiniteShopSpec_Data", "UiNameID", "InfiniteShop")]
    [InlineData("InfiniteShopSpec_Data", "UiNameSubTextID", "InfiniteShop")]
    [InlineData("LuckyShopSpec_Data", "UiNameID", "LuckyShop")]
    [InlineData("LuckyShopSpec_Data", "UiDescID", "LuckyShop")]
    [InlineData("ArcadeShopSpec_Data", "UiNameID", "ArcadeShop")]
    [InlineData("ArcadeShopSpec_Data", "UiNameSubTextID", "ArcadeShop")]
    [InlineData("GuildShopSpec_Data", "TitleNameID", "GuildShop")]
    [InlineData("GuildShopSpec_Data", "UiNameID", "GuildShop")]
    [InlineData("GuildShopSpec_Data", "UiNameSubTextID", "GuildShop")]
    [InlineData("GuildReinforceSpec_Data", "ReinforceDescriptionID", "GuildReinforce")]
    [InlineData("GuildReinforceSpec_Data", "ReinforceStringFormatID", "GuildReinforce")]
    [InlineData("MercenaryBrokerSpec_Data", "UITitleName", "MercenaryBroker")]
    [InlineData("MercenaryBrokerSpec_Data", "UIClientName", "MercenaryBroker")]
    [InlineData("MercenaryBrokerSpec_Data", "UIClientSpeech", "MercenaryBroker")]
    [InlineData("AttendSpec_Data", "UiName", "AttendUiName")]
    [InlineData("AttendSpec_Event", "UiName", "AttendUiName")]
    [InlineData("AttendSpec_Comeback", "UiName", "AttendUiName")]
    [InlineData("D5RetentionSpec_Data", "UIName", "D5Retention")]
    [InlineData("NoticeSpec_Data", "UiTitleNameID", "NoticeTitle")]
    [InlineData("EventRewardSpec_Data", "UiConditionID", "EventReward")]
    [InlineData("IntroSceneSpec_Data", "SceneText", "Intro")]
    public void EveryTextThatTablesAskForIsWritten(string table, string column, string texts)
    {
        // The last argument is the middle of a table's name: "HeroName" reads
        // LangSpecHeroName_Data.
        HashSet<string?> written = Read($"LangSpec{texts}_Data").Select(r => r.Name).ToHashSet();
        // Cells are found by counting commas, so a cell with a comma inside would shift those
        // after it.
        List<string[]> lines = File.ReadAllLines(Path.Combine(ContentFolder.Tables, table + ".csv")).Select(l => l.Split(',')).ToList();
        // Digits at the end of a heading are dropped before it is compared, so Speech, Speech1 and
        // Speech12 would all be read for "Speech". For the same reason a column given to this test
        // must not end in a digit itself, or it would match nothing.
        List<int> columns = lines[0].Index().Where(c => c.Item.TrimEnd([.. "0123456789"]) == column).Select(c => c.Index).ToList();
        // A line may be shorter than the headings; its missing cells are passed over. Blank cells
        // and "none", in capitals or not, ask for no text.
        List<string> asked = lines.Skip(1).SelectMany(l => columns.Where(c => c < l.Length).Select(c => l[c].Trim()))
            .Where(name => name.Length > 0 && !name.Equals("none", StringComparison.OrdinalIgnoreCase)).Distinct().ToList();

        // Without this, a renamed column would leave nothing asked for, and the check below would
        // pass without having compared a single name.
        Assert.NotEmpty(asked);
        Assert.Empty(asked.Except(written));
    }

    /// <summary>Tips are drawn from their whole table, and the wordings of goals are a stock for new requests.</summary>
    [Fact]
    public void EveryTextIsAskedForByATableOrTheCode()
    {
        // The sources are found from the content folder, one level up and into src, so the test
        // needs the whole source tree and not just the built program.
        IEnumerable<string> code = Directory.GetFiles(Path.Combine(ContentFolder.Root, "..", "src"), "*.cs", SearchOption.AllDirectories);
        // Every word of the sources, the tables and the JSON files beside the texts counts as a
        // possible use. The CSV files of that folder are left out, since each name stands in its
        // own table and would be found there.
        HashSet<string> words = [.. code.Where(file => !file.Contains("Unused"))
            .Concat(Directory.GetFiles(ContentFolder.Tables)).Concat(Directory.GetFiles(folder, "*.json"))
            .SelectMany(file => Word().Matches(File.ReadAllText(file))).Select(word => word.Value)];
        // A name counts as read when it is found whole or without what the code adds to it. Since
        // the set holds single words, a name with a space or a hyphen could not be found in it
        // whole.
        IEnumerable<string> unread =
            from file in Directory.GetFiles(folder, "*.csv")
            let table = Path.GetFileNameWithoutExtension(file)
            where table is not ("LangSpecTip_Data" or "LangSpecPubRequestCondition_Data")
            from row in Read(table)
            where !words.Overlaps([row.Name!, AddedByCode().Replace(row.Name!, "")])
            select $"{table} ({row.Name}): nothing reads it";
        Assert.True(!unread.Any(), string.Join('\n', unread));
    }

    /// <summary>
    /// Each template must have a MessageTemplateName, since the lookup throws when the key is
    /// missing. The names are then sought among the rows of LangSpecMessageTemplate_Data.
    /// </summary>
    [Theory]
    [InlineData("MailTemplate")]
    [InlineData("ChatMessageTemplate")]
    public void EveryTextThatTemplatesAskForIsWritten(string table)
    {
        List<Dictionary<string, string>> templates = JsonSpecLoader.Load<List<Dictionary<string, string>>>(GameContent.Tables, table)!;
        List<string> asked = templates.Select(row => row["MessageTemplateName"]).ToList();
        Assert.NotEmpty(asked);
        Assert.Empty(asked.Except(Read("LangSpecMessageTemplate_Data").Select(r => r.Name)));
    }

    /// <summary>
    /// The kinds are taken from the public constants by reflection, so a new one needs a template
    /// as soon as it is declared. What counts is that the value begins with MailType_, not what the
    /// constant is called.
    /// </summary>
    [Fact]
    public void EveryKindOfMailHasATemplate()
    {
        var templates = JsonSpecLoader.Load<List<Dictionary<string, string>>>(GameContent.Tables, "MailTemplate")!;
        // Reading with null suits constants and static fields; a public instance field in that
        // class would make this throw.
        List<string> kinds = [.. typeof(SharedConstants).GetFields().Select(constant => constant.GetValue(null)).OfType<string>()
            .Where(value => value.StartsWith("MailType_", StringComparison.Ordinal))];
        // Guards against a changed prefix, which would leave no kinds and let the next check pass
        // on nothing.
        Assert.NotEmpty(kinds);
        Assert.Empty(kinds.Except(templates.Select(row => row["MailType"])));
    }

    /// <summary>The game puts a quality before the name, as in Great Bread Knife.</summary>
    [Fact]
    public void NoItemIsNamedWithAnArticle() =>
        Assert.DoesNotContain(Read("LangSpecItemName_Data").SelectMany(row => row.Texts), text => Article().IsMatch(text!));

    /// <summary>
    /// Gives both kinds of rows the same shape. The rows of LangSpecStat_Data are known by their
    /// ParamType, whose name in text takes the place of UniqueName; other tables are read as
    /// LangSpec. The order of the languages here is what the indices in the tests rely on.
    /// </summary>
    private static List<(string? Name, string?[] Texts)> Read(string table)
    {
        FolderTableSource source = new(folder, ContentFolder.Tables);
        return table == "LangSpecStat_Data"
            ? [.. new SpecLoader<StatNameLangSpec>(source, table).GetAllSpecList()
                .Select(r => (r.ParamType.ToString(), Texts(r.English, r.Spanish, r.Portuguese)))]
            : [.. new SpecLoader<LangSpec>(source, table).GetAllSpecList().Select(r => (r.UniqueName, Texts(r.English, r.Spanish, r.Portuguese)))];

        static string?[] Texts(params string?[] texts) => texts;
    }

    /// <summary>In any order, since languages have their own.</summary>
    private static IEnumerable<string> Signs(string text) => Sign().Matches(text).Select(m => m.Value).Order();

    /// <summary>What is wrong with the text as a format; places with a name are filled before the numbered ones.</summary>
    private static string? Formatted(string text)
    {
        // Trying the format is the check itself: an unclosed brace or a number beyond the values
        // throws, and the message becomes the fault. Null means that the text can be filled.
        try
        {
            // A named place would make Format throw, so it is taken out first: "{Hero} gains {0}"
            // is tried as " gains {0}".
            _ = string.Format(CultureInfo.InvariantCulture, NamedPlace().Replace(text, ""), values);
            return null;
        }
        catch (FormatException error)
        {
            return error.Message;
        }
    }

    /// <summary>Whatever a program reads in a text. A number may be written in another way.</summary>
    [GeneratedRegex(@"\{[+\w]+|%USERID%|\[(-|[0-9A-F]{6}|\{\d\})\]|\n")]
    private static partial Regex Sign();

    /// <summary>
    /// Digits and underscores belong to a word, so HeroName_12 is one word while Hero-Name is two.
    /// </summary>
    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>
    /// MainValueFactor_2 becomes 2, and a name loses _Text at its end. X2 is dropped just after a
    /// digit: Gold10X2 becomes Gold10, while BoxX2 stays as it is.
    /// </summary>
    [GeneratedRegex(@"^MainValueFactor_|_Text$|(?<=\d)X2$")]
    private static partial Regex AddedByCode();

    /// <summary>
    /// Finds a space between the place and its unit, as in "{0} m" or "{0} minutes"; "{0}m" passes.
    /// A single letter must be the whole word, so "{0} days" passes too.
    /// </summary>
    [GeneratedRegex(@"\} ([dhms]\b|min|sec|hour)")]
    private static partial Regex LooseUnit();

    /// <summary>
    /// The first sign must be a letter or a plus, which leaves numbered places such as {0} for
    /// Format to fill.
    /// </summary>
    [GeneratedRegex(@"\{[+a-zA-Z]\w*\}")]
    private static partial Regex NamedPlace();

    /// <summary>
    /// A color is six hex digits in capitals, or a numbered place that is filled with one later, as
    /// in [{0}]. The closing [-] does not match.
    /// </summary>
    [GeneratedRegex(@"\[([0-9A-F]{6}|\{\d\})\]")]
    private static partial Regex Opening();

    /// <summary>
    /// The space at the end keeps whole words apart from beginnings: "An Axe" matches, "Antler"
    /// does not. Capitals matter, and an article further on in the name is allowed.
    /// </summary>
    [GeneratedRegex("^(The|An?|El|L[ao]s?|Una?|[OA]s?|Uma?) ")]
    private static partial Regex Article();
}
