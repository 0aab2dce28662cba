namespace Quillmoor;

// The count of monsters, and the gauge along which the next waves come closer.
public abstract partial class ModuleDungeonPlayingUIBase
{
    public Widget WaveUI;
    public UiWaveIcon WaveIcon, WaveBossIcon;
    public Label MonsterCountLabel, MonsterMaxCountLabel;
    public UiPointEarningAnimator MonsterCurrentCountLabel;

    private readonly Dictionary<int, UiWaveIcon> waveIcons = [];
    private int appearedMonsterCount, tempAppearedMonsterCount, totalMonsterCount;
    private bool isWaveGaugeOpen;

    public void SetWaveMonsterCount(int newMonstersCount, int totalMonsterCount)
    {
        CloseWaveGauge();
        tempAppearedMonsterCount = 0;
        appearedMonsterCount = newMonstersCount;
        this.totalMonsterCount = totalMonsterCount;
        MonsterCurrentCountLabel.SetPrintFormat("{0}");
        MonsterCurrentCountLabel.StartAnimation(newMonstersCount);
        MonsterMaxCountLabel.Text = totalMonsterCount.ToString(CultureInfo.InvariantCulture);
        ShowWaveGauge();
    }

    public void AddWaveMonsterCount(int newMonstersCount)
    {
        if (ActiveInTree) MonsterCurrentCountLabel.StartAnimation(appearedMonsterCount, newMonstersCount);
        else MonsterCurrentCountLabel.SetValue(appearedMonsterCount + newMonstersCount);
        appearedMonsterCount += newMonstersCount;
    }

    public void RegisterWaveIcon(int waveIndex, int newMonstersCount, bool hasBoss)
    {
        ClearWaveIcon(waveIndex);
        SceneObject template = (hasBoss ? WaveBossIcon : WaveIcon).Owner;
        UiWaveIcon icon = CommonProcedure.CreateInstanceUnder<UiWaveIcon>(template.Parent!, template)!;
        icon.Owner.Active = true;
        icon.Init(newMonstersCount);
        waveIcons.Add(waveIndex, icon);
    }

    public void SetWaveIconPosition(int waveIndex, float remainingTimeSec, float totalTimeSec) =>
        waveIcons.GetValueOrDefault(waveIndex)?.SetPosition(remainingTimeSec, totalTimeSec);

    public void ClearWaveIcon(int waveIndex)
    {
        if (waveIcons.Remove(waveIndex, out UiWaveIcon? icon)) icon.Owner.Destroy();
    }

    public void CloseWaveGauge()
    {
        // Added up, because the last wave and a defeat may both close the gauge.
        tempAppearedMonsterCount += appearedMonsterCount;
        appearedMonsterCount = 0;
        foreach (UiWaveIcon icon in waveIcons.Values) icon.Owner.Destroy();
        waveIcons.Clear();
        HideWaveGauge();
    }

    /// <summary>Goes on counting from where the gauge was closed.</summary>
    public void AppearedMonsterCountSetting()
    {
        appearedMonsterCount += tempAppearedMonsterCount;
        tempAppearedMonsterCount = 0;
        MonsterCurrentCountLabel.SetValue(appearedMonsterCount);
    }

    /// <summary>Only while more monsters are to come.</summary>
    public void ShowWaveGauge()
    {
        isWaveGaugeOpen = appearedMonsterCount < totalMonsterCount;
        UpdateWaveRow();
    }

    public void HideWaveGauge()
    {
        isWaveGaugeOpen = false;
        UpdateWaveRow();
    }

    /// <summary>A count that is hidden half way would stay at the number it has reached.</summary>
    private void FinishMonsterCount()
    {
        if (appearedMonsterCount > 0) MonsterCurrentCountLabel.SetValue(appearedMonsterCount);
    }

    private void UpdateWaveRow()
    {
        WaveUI.Alpha = isWaveGaugeOpen && !isHiddenCommonUI ? 1 : 0;
        BossLifeMeterHolder.At(0, isWaveGaugeOpen ? BossMetersBelowWavesY : BossMetersY);
        PlaceWarnings();
    }

    /// <summary>Where the warnings end, and what floats over fighters may begin.</summary>
    public float TopOfFight => Warning.Owner.LocalPosition.Y - WarningHeight / 2f;

    /// <summary>Below all meters, where a stage has its back wall.</summary>
    private void PlaceWarnings()
    {
        int meters = Math.Max(BossLifeMeters.Count, isWaveGaugeOpen ? 0 : 1);
        float y = BossLifeMeterHolder.LocalPosition.Y - BossLifeMeterManager.Pitch * meters - WarningGap;
        foreach (Widget warning in (ReadOnlySpan<Widget>)[Warning, WarningBroken]) warning.Owner.At(0, y);
    }
}
