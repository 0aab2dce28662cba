/*
 * Feeds short tactics scripts to TacticsSpecLoader and checks the statements, settings and log
 * lines that come out. Load turns name and text pairs into a dictionary and fills a fresh
 * TacticsSpecManager from it. HeardLog collects what is logged meanwhile, and Take hands it over
 * for the assertions. xUnit creates the class anew for each case, so neither scripts nor log lines
 * carry over.
 */
namespace Quillmoor.Tests.TacticsTests;

public sealed class ScriptLoadingTests : IDisposable
{
    private readonly HeardLog log = new();

    public void Dispose() => log.Dispose();

    [Fact]
    public void IncludesAreAppendedWithTheirLabelsButWithoutTheirSettings()
    {
        // The text mixes \r\n, bare \r and \n, and separates words by spaces, commas or brackets,
        // because the lexer has to accept them all.
        TacticsSpecManager scripts = Load(
            ("Main", "  # indented\r\n>Include Shared\r>ReevaluationInS 9\nfirst:\nDice(30),GoTo(shared) extra\n \n>ReevaluationInS,0.5\n"
                + ">StandType Battle\n>SuccessType 1\nAlways GoTo end"),
            ("Shared", ">FileType Header\n>ReevaluationInS 7\n>Include Missing\nshared:\nAlways GoTo first\nend:"));

        Tactics main = scripts.FindByName("Main");
        // ReevaluationInS is set to 9 and later to .5 in Main, and to 7 in Shared. The later line
        // of Main wins, and the included value is dropped.
        Assert.Equal((.5f, ActorStandType.Battle, TacticsReturn.SuccNext), (main.ReevaluationInS, main.StandType, main.SuccessType));
        // Main keeps statements 0 and 1, and the included one becomes 2. So "shared" resolves to
        // 2, "first" to 0, and "end", which has no statement after it, to 3, one past the last.
        Assert.Equal([2, 3, 0], main.Statements.Select(statement => ((TacticsActionGoTo)statement.Action).NextIndex));
        Assert.Equal("Failed to find Tactics : 'Shared'", Assert.Throws<KeyNotFoundException>(() => scripts.FindByName("Shared")).Message);
        Assert.Empty(log.Take());
    }

    [Theory]
    [InlineData("always Reset", "Failed to Condition class : 'always")]
    [InlineData("Always[] Reset", "Failed to Condition class : 'Always[]")]
    [InlineData("Always Dance", "Failed to Action class : 'Dance")]
    [InlineData("Always", "Failed to Action class : 'Always")]
    [InlineData("Always Base", "Failed to find Action.Parse method in TacticsActionBase")]
    [InlineData("Always Processor", "Failed to find Action.Parse method in TacticsActionProcessor")]
    [InlineData("Always GoTo nowhere", "[Tactics] Failed to find label('nowhere'")]
    [InlineData("If IsSat", "[Tactics] If-Then mismatched")]
    [InlineData("Dice many Reset", "many")]
    [InlineData("Always MoveToDoor walk", "walk")]
    [InlineData(">ReevaluationInS", "outside the bounds")]
    [InlineData(">Include Missing", "Missing")]
    public void AMistakeCostsOnlyItsOwnFileAndIsExplained(string line, string reason)
    {
        TacticsSpecManager scripts = Load(("Bad", line), ("Good", "Always Reset"));

        Assert.Equal(["Good"], scripts.TacticsNameMap.Keys);
        string heard = string.Join('\n', log.Take());
        Assert.Contains("[Tactics] Failed to load : Bad. ", heard);
        Assert.Contains(reason, heard);
    }

    [Theory]
    [InlineData(">Colour red\nAlways Reset", "[Tactics] Odd : unrecognized metacommand(>Colour)")]
    [InlineData("If IsHappy IsSat Then Reset", "Failed to Condition class : 'IsHappy")]
    public void SomeMistakesAreOnlyLogged(string text, string error)
    {
        // The faulty part is dropped and the rest still makes one statement, unlike the mistakes
        // above, which lose the whole script.
        Assert.Equal(1, Load(("Odd", text)).FindByName("Odd").StatementCount);
        Assert.Equal([error], log.Take());
    }

    [Theory]
    [InlineData("\"Hello\" ignored", "Hello")]
    [InlineData("\"Well, (well) now\" ignored", "Well well now")]
    [InlineData("Hello", " Hello")]
    [InlineData("\"Good evening\" ignored", "Good evening")]
    public void AMessageIsPutTogetherFromItsWords(string written, string shown)
    {
        // Quotes end the message, so "ignored" is left out. Without them each word brings a space
        // before it, hence " Hello".
        Tactics script = Load(("Say", "Always ShowTemporalMessage 3 " + written)).FindByName("Say");
        Assert.Equal(shown, ((TacticsActionShowTemporalMessage)script.Statements[0].Action).Message);
    }

    private static TacticsSpecManager Load(params (string Name, string Text)[] files)
    {
        TacticsSpecManager scripts = new();
        TacticsSpecLoader.LoadFromFiles(scripts, files.ToDictionary());
        return scripts;
    }
}
