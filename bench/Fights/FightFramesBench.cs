namespace Quillmoor.Bench;

/// <summary>Fights in the real program: what their frames cost, and what they leave behind.</summary>
internal static class FightFramesBench
{
    private const int WarmRuns = 5, AllRuns = 50;
    private const double SixtiethInMs = 1000 / 60.0, MostGrowth = 1.05;

    /// <summary>The baseline of the fight is the same stage at its first, small wave.</summary>
    public static void Frames()
    {
        Dictionary<string, Note> notes = RealProgram.Play(
        [
            "account late", "drag BaseUIPanel -500 0", "tap Dungeon 1/Button", "tap Ready", "wait EnterButton", "wait 1", "note chosen",
            "tap EnterButton", "wait 6", "note entering",
            "tap AutoSkill", "tap ExitButton", "tap UiWinSimpleConfirm/OK", "wait Dungeon 1/Button",
            "enter Peak_Hard_45", "wait AutoSkill/On 20", "note entered", "wait 3", "note first wave",
            "wait BossLifeMeter 90", "note waiting", "wait 10", "note full wave",
        ]);
        Note small = notes["first wave"], full = notes["full wave"];
        Measure.Figure("longest frame from the tap on enter to the stage", notes["entering"]["longest-ms"], "ms", 100, SixtiethInMs);
        Measure.Figure("median frame against a full wave", full["median-ms"], "ms", 12, small["median-ms"]);
        Measure.Figure("99 of 100 frames against a full wave", full["p99-ms"], "ms", 25, small["p99-ms"]);
    }

    /// <summary>From the entrance of a stage through its result back to the map, with enough stamina for the next.</summary>
    public static string[] Fight(string stage)
    {
        const string toMap = "UiWinPopUpScenarioDungeonResult/WorldMap";
        return
        [
            "skip 15m", $"enter {stage}", "wait GetRewardButton 300", "tap GetRewardButton",
            $"wait {toMap} 60", $"tap UiWinSimpleNotification/OK unless {toMap}", "tap " + toMap, "wait Normal/Dungeon 1/Button",
        ];
    }

    /// <summary>Each run is fought to its chest and left through the result window, where a hero may reach the top level.</summary>
    public static void Runs()
    {
        string[] run = Fight("Cave_Easy_01");
        Dictionary<string, Note> notes = RealProgram.Play(
        [
            "account mid", "hurry 20",
            .. Enumerable.Repeat(run, WarmRuns).SelectMany(commands => commands), "wait 8", "weigh warm",
            .. Enumerable.Repeat(run, AllRuns - WarmRuns).SelectMany(commands => commands), "wait 8", "weigh end",
        ]);
        foreach ((string what, string figure) in new[] { ("objects", "objects"), ("managed memory", "heap-kb"), ("all memory", "memory-mb") })
        {
            double warm = notes["warm"][figure];
            Measure.Figure($"{what} after {AllRuns} runs", notes["end"][figure], figure, Math.Floor(warm * MostGrowth), warm);
        }
    }
}
