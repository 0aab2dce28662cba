namespace Quillmoor;

/// <summary>An experience gauge in a result window, which fills through every level that a gain passes.</summary>
public abstract class UiExpResultBase : SceneComponent
{
    private const float ExpGaugeFillingDuration = .6f, LvUpShowingDuration = .5f, MarkerRise = 20;

    public ProgressBar ExpGauge;
    public Sprite LevelUpMarker;
    private Vector3 markerRest;
    private UTCDateTime earnedAt;
    private Tween? filling;

    public void ShowLevelUp()
    {
        SceneObject marker = LevelUpMarker.Owner;
        marker.LocalPosition = markerRest;
        Tween.Move(marker, markerRest + new Vector3(0, MarkerRise, 0), LvUpShowingDuration, Clock.Game, Ease.InExpo);
        Tween.Fade(LevelUpMarker, 1, LvUpShowingDuration, Clock.Game, Ease.OutExpo).Then(() => LevelUpMarker.Alpha = 0);
    }

    /// <summary>The presentation may begin a day after the window has opened.</summary>
    protected void Give(Action gain) => Game.NetworkEnvironment.At(earnedAt, gain);

    protected void Prepare()
    {
        // It outlives a presentation that a tap has ended.
        filling?.Kill();
        earnedAt = Game.NetworkEnvironment.DoneAt;
        LevelUpMarker.Alpha = 0;
        markerRest = LevelUpMarker.Owner.LocalPosition;
    }

    protected abstract void OnLevelReached(int level);

    /// <param name="exp">What there was at that level, and the gain.</param>
    /// <param name="needs">What each level on the way asks for. A level that the table doesn't know asks for nothing, and ends the show.</param>
    protected IEnumerator<Wait> Fill(int level, long exp, List<long> needs)
    {
        foreach (long need in needs)
        {
            if (need <= 0)
            {
                ExpGauge.Value = 0;
                yield break;
            }

            float ratio = exp < need ? (float)exp / need : 1;
            filling = Tween.Value(Owner, ExpGauge.Value, ratio, ExpGaugeFillingDuration, Clock.Game, value => ExpGauge.Value = value);
            yield return Wait.Seconds(ExpGaugeFillingDuration);

            // Tweens step after tasks: left alone, this one would fill the emptied gauge again.
            filling.Complete();
            exp -= need;
            if (exp < 0) continue;
            OnLevelReached(++level);
            ExpGauge.Value = 0;
            ShowLevelUp();
        }
    }
}
