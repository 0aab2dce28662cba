namespace Quillmoor;

/// <summary>The three reels. They only show what the server has drawn.</summary>
public sealed class SlotMachineShow : SceneComponent
{
    /// <summary>The last rows of the table are seen only when they are drawn.</summary>
    private const int RareMarks = 2;
    private const int PulsingReels = 2;
    private const float PulseScale = 1.16f, PulseSeconds = .18f;

    public List<SlotReel> Reels = [];

    /// <summary>Holds an icon of each mark unseen, so that a turning reel never waits for a picture.</summary>
    public SceneObject Stock;
    private readonly Dictionary<int, SlotMarkIcon> loaded = [];
    private ArcadeSlotSpec[]? selectMarkSpec;
    private bool[] selectLine = [];

    private static List<ArcadeSlotSpec> Marks => Game.ArcadeSlotSpec.SpecList;

    public void Init()
    {
        foreach (ArcadeSlotSpec mark in Marks)
        {
            Stock.With(SlotMarkIcon.Build(SlotReel.IconHeightSize).Into(out SlotMarkIcon icon));
            loaded[mark.UniqueIndex] = icon;
            icon.IconImageSet(mark);
        }

        Run(FillWhenLoaded());
    }

    public void Begin(bool[] lines)
    {
        selectLine = lines;
        selectMarkSpec = null;
        foreach (SlotReel reel in Reels) reel.Begin();
    }

    /// <summary>From now on the reels run out, from left to right.</summary>
    public void StopAt(ArcadeSlotSpec[] marks) => selectMarkSpec = marks;

    /// <summary>For a spin that has not taken place.</summary>
    public void Abort()
    {
        foreach (SlotReel reel in Reels) reel.Stop();
        Fill();
    }

    public void Paint(SlotMarkIcon icon, ArcadeSlotSpec mark) => icon.Borrow(loaded[mark.UniqueIndex]);

    public void PaintFiller(SlotMarkIcon icon) => Paint(icon, Marks[Game.RandomGenerator.Next(Marks.Count - RareMarks)]);

    protected override void FixedStep()
    {
        foreach (SlotReel reel in Reels)
            if (reel.Step(this, selectMarkSpec)) OnStopped(reel);
    }

    private IEnumerator<Wait> FillWhenLoaded()
    {
        yield return Wait.For(Game.TextureResourceAllocationPendingList.WaitForAllAllocationDone());
        Fill();
    }

    /// <summary>No line may look as if it had won.</summary>
    private void Fill()
    {
        ArcadeSlotSpec[] shown;
        do
        {
            foreach (SlotMarkIcon icon in Reels.SelectMany(reel => reel.Icons)) PaintFiller(icon);
            shown = [.. Reels.SelectMany(reel => Enumerable.Range(0, SlotMachineRules.RowCount).Select(row => reel.IconAt(row).Mark!))];
        }
        while (Enumerable.Range(0, SlotMachineRules.LineCount).Any(line => SlotMachineRules.Match(shown, line) is not null));
    }

    private void OnStopped(SlotReel reel)
    {
        Game.GlobalEffectSoundManager.PlaySlotStopSound();
        if (reel.Index == PulsingReels - 1) StartPulses();
        if (reel.Index == PulsingReels) EndPulses();
    }

    /// <summary>Pairs that wait for their third.</summary>
    private void StartPulses()
    {
        for (int line = 0; line < selectLine.Length; line++)
        {
            if (!selectLine[line] || SlotMachineRules.Match(selectMarkSpec!, line, PulsingReels) is null) continue;
            for (int reel = 0; reel < PulsingReels; reel++)
            {
                SceneObject icon = Reels[reel].IconAt(SlotMachineRules.RowOf(line, reel)).Owner;
                Tween.KillAll(icon);
                Tween.Scale(icon, new(PulseScale, PulseScale, 1), PulseSeconds, Clock.Game).Repeat(Loops.Swing);
            }
        }
    }

    private void EndPulses()
    {
        foreach (SlotMarkIcon icon in Reels.SelectMany(reel => reel.Icons)) Tween.KillAll(icon.Owner.Scaled(1));
    }
}
