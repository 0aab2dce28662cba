namespace Quillmoor;

/// <summary>The account's level in a result window, with a gauge that fills through every level that a gain passes.</summary>
public sealed class UiPlayerExpResult : SceneComponent
{
    private const float ExpGaugeFillingDuration = .6f, LvUpShowingDuration = .5f, MarkerRise = 20;

    public Label Level;
    public ProgressBar ExpGauge;
    public Sprite LevelUpMarker;
    private Vector3 markerRest;

    public bool ExpGained { get; private set; }

    public bool IsLevelUp { get; private set; }

    private static AccountData Account => GameInstance.Instance.PlayerData.AccountData;

    public void Init()
    {
        ShowLevel(Account.AccountLevel);
        ExpGauge.Value = AccountProcedure.GetExpRatio();
        LevelUpMarker.Alpha = 0;
        markerRest = LevelUpMarker.Owner.LocalPosition;
        ExpGained = IsLevelUp = false;
    }

    /// <summary>The account gets the experience in this call; the steps that it returns only show that.</summary>
    public IEnumerator<Wait> GainExp(int gainedExp)
    {
        (int level, long exp) = (Account.AccountLevel, Account.AccountExp);
        List<long> needs = Account.AddPlayerExp(gainedExp);
        (ExpGained, IsLevelUp) = (true, level < Account.AccountLevel);
        return Fill(level, exp + gainedExp, needs);
    }

    private IEnumerator<Wait> Fill(int level, long exp, List<long> needs)
    {
        foreach (long need in needs)
        {
            float ratio = exp < need ? (float)exp / need : 1;
            Tween filling = Tween.Value(Owner, ExpGauge.Value, ratio, ExpGaugeFillingDuration, Clock.Game, value => ExpGauge.Value = value);
            yield return Wait.Seconds(ExpGaugeFillingDuration);

            // Tweens step after tasks: left alone, this one would fill the emptied gauge again.
            filling.Complete();
            exp -= need;
            if (exp < 0) continue;
            ShowLevel(++level);
            ExpGauge.Value = 0;
            PlayMarker();
        }
    }

    private void ShowLevel(int level) => Level.Text = string.Format(ConstString.UI_LevelFormat, level);

    private void PlayMarker()
    {
        SceneObject marker = LevelUpMarker.Owner;
        marker.LocalPosition = markerRest;
        Tween.Move(marker, markerRest + new Vector3(0, MarkerRise, 0), LvUpShowingDuration, Clock.Game, Ease.InExpo);
        Tween.Fade(LevelUpMarker, 1, LvUpShowingDuration, Clock.Game, Ease.OutExpo).Then(() => LevelUpMarker.Alpha = 0);
    }
}
