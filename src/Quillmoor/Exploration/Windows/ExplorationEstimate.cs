/*
 * Turns a spec and a party into the two texts and the ready flag that the exploration popups show.
 * Of computes them, and ShowOn writes them to the labels and the mark a window hands over, which
 * BuildLine can have made. An estimate does not follow later changes, so a changed party or spec
 * needs a new call of Of.
 */
namespace Quillmoor;

/// <summary>What the popups say of a party before it sets off. Only the heroes' own points count here.</summary>
public readonly record struct ExplorationEstimate(string Power, string Duration, bool IsReady)
{
    private const int FullParty = SharedConstants.FullWorkParty;

    public static ExplorationEstimate Of(ExplorationSpec spec, List<HeroData> party)
    {
        int power = party.Sum(hero => hero.ExplorationPoint), required = ExplorationManager.RequireExplorationPoint(spec.ExplorationPoint);
        bool isReady = MasteryPointProcedure.IsReadyToWork(power, required, party.Count, FullParty);
        if (!Game.PlayerData.AccountData.IsExplorationTutoCleared)
        {
            // Until the tutorial is cleared, the label and the length come from fixed tutorial
            // values, not from the spec's points and running time.
            string inTutorial =
                MasteryPointProcedure.GetRequiredPointLabel(power, ExplorationSpecManager.MinPowerValueForTutorial, party.Count, FullParty);
            return Estimate(inTutorial, ExplorationSpecManager.SecondsInTutorial, isEnough: false);
        }

        // The spec counts in minutes and the calculator gets seconds: 30 minutes go in as 1800.
        int seconds = CommonCalculator.CalculateEffectiveDurationByMastery(
            Game.QuillmoorConstantSpecManager.Constants, spec.RunningTimeMin * 60, required, power, party.Count, FullParty);
        // The last argument is true when the requirement has come out lower than the spec's own
        // points.
        string label = MasteryPointProcedure.GetRequiredPointLabel(power, required, party.Count, FullParty, required < spec.ExplorationPoint);
        return Estimate(label, seconds, power >= required);

        ExplorationEstimate Estimate(string points, int length, bool isEnough) => new(
            points, DurationUIProcedure.GetDurationLabelWithMasteryColor(TimeSpan.FromSeconds(length), isEnough, party.Count, FullParty), isReady);
    }

    /// <summary>A name on the left, and its value on the right.</summary>
    public static SceneObject BuildLine(string name, int width, out Label title, out Label value)
    {
        const int height = 36, font = 24;
        // Positions count from the middle of the box: at a width of 600 the title starts at -300
        // and the value ends at 300, each with 300 to itself.
        return Kit.Box(name, width, height,
            Kit.Text("Title", font, width: width / 2, pivot: Pivot.Left, color: Hue.Second).At(-width / 2f, 0).Into(out title),
            Kit.Text("Value", font, width: width / 2, pivot: Pivot.Right).At(width / 2f, 0).Into(out value));
    }

    public void ShowOn(Label power, Label duration, ReadyMarkTweener mark)
    {
        power.Text = Power;
        duration.Text = Duration;
        if (IsReady) mark.Show();
        else mark.Hide();
    }
}
