/*
 * Keeps the boss meters in the order in which they were added, and that order is their place in
 * the stack. Each meter runs a Watch coroutine that waits for the boss's health to run out, then
 * takes the meter off the list, destroys it and closes the gap. Hiding for a cut-scene is
 * remembered here, so that it also holds for meters added meanwhile.
 */
namespace Quillmoor;

/// <summary>Stacks the meters of the living bosses downwards from their holder.</summary>
public sealed class BossLifeMeterManager(SceneObject placeHolder)
{
    public const int Pitch = 64;

    private readonly List<BossLifeMeter> _bossLifeMeterList = [];
    private bool isHidden;

    public int Count => _bossLifeMeterList.Count;

    /// <summary>The meter goes by itself when the boss has no health left.</summary>
    public void AddBossLifeMeter(HeroData bossMonster)
    {
        BossLifeMeter meter = Templates.Create<BossLifeMeter>(ClientConstants.PrefabLocationBossLifeMeter, placeHolder)!;
        _bossLifeMeterList.Add(meter);
        // Comes before the showing, so that a meter added during a cut-scene does not light up for
        // a moment.
        if (isHidden) meter.HideCommonUI();
        meter.ShowBossLifeMeter(bossMonster);
        Relocate();
        meter.RunPausing(Watch(meter, bossMonster));
    }

    public void Clear()
    {
        foreach (BossLifeMeter meter in _bossLifeMeterList) meter.Owner.DestroyNow();
        _bossLifeMeterList.Clear();
        // Without this, meters added after a clearing would still start hidden.
        isHidden = false;
    }

    /// <summary>Also those that come before <see cref="RestoreUI"/>.</summary>
    public void HideUI()
    {
        isHidden = true;
        foreach (BossLifeMeter meter in _bossLifeMeterList) meter.HideCommonUI();
    }

    public void RestoreUI()
    {
        isHidden = false;
        foreach (BossLifeMeter meter in _bossLifeMeterList) meter.RestoreCommonUI();
    }

    public void HideBossLifeMeter()
    {
        // The meters stay listed and keep their places; RestoreUI alone does not make them visible
        // again.
        foreach (BossLifeMeter meter in _bossLifeMeterList) meter.HideBossLifeMeter();
    }

    private IEnumerator<Wait> Watch(BossLifeMeter meter, HeroData boss)
    {
        yield return Wait.For(meter.UpdateBossLifeGuage(boss));
        _bossLifeMeterList.Remove(meter);
        meter.Owner.Destroy();
        // Needs the meter off the list already, or its place would stay empty.
        Relocate();
    }

    private void Relocate()
    {
        // The first stands at 0, the second at -64, the third at -128.
        for (int i = 0; i < _bossLifeMeterList.Count; i++) _bossLifeMeterList[i].Owner.LocalPosition = new(0, -Pitch * i, 0);
    }
}
