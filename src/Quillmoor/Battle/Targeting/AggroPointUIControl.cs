/*
 * Shows how many enemies in battle are after a hero, by lighting one of several prebuilt rows of
 * eyes. Build makes the rows hidden, and Init ties the control to a hero's AggroPointControl,
 * whose callbacks then keep the enemy list and redraw. Battle state is read only when Show runs,
 * so a change of it alone redraws nothing.
 */
namespace Quillmoor;

/// <summary>The eyes on a skill button: one for each enemy that is after the hero, up to three.</summary>
public sealed class AggroPointUIControl : SceneComponent
{
    private const int MostEyes = 3, EyeSize = 28, EyePitch = 24;

    public SceneObject[] MonsterEyes = [], BossMonsterEyes = [];

    private readonly List<HeroActor> enemies = [];

    public SceneObject? ActiveIcon { get; private set; }

    /// <summary>The row of eyes ends at its place and grows to the left.</summary>
    public static SceneObject Build(out AggroPointUIControl control)
    {
        control = new() { MonsterEyes = Rows("goblin"), BossMonsterEyes = Rows("dragon") };
        return Kit.Group("Aggro", [.. control.MonsterEyes, .. control.BossMonsterEyes]).With(control);
    }

    /// <summary>
    /// Null just empties the display. Each setter keeps a single callback, so this control replaces
    /// any earlier listener on that hero.
    /// </summary>
    public void Init(HeroActor? actor)
    {
        enemies.Clear();
        ClearIcons();
        actor?.AggroPointControl.Set_OnMaxAggroTargetCleared(OnEnemyLeave);
        actor?.AggroPointControl.Set_OnMaxAggroTargetSet(OnEnemyStartTargeting);
    }

    public void OnEnemyStartTargeting(HeroActor enemy)
    {
        if (enemies.Contains(enemy)) return;
        enemies.Add(enemy);
        Show();
    }

    public void OnEnemyLeave(HeroActor enemy)
    {
        if (!enemies.Remove(enemy)) return;
        if (enemies.Count == 0) Hide();
        else Show();
    }

    public void Show()
    {
        int count = TargetingEnemyCount();
        if (count < 1) return;
        SceneObject[] icons = GetTargetIconList();
        // The old row must go dark before ActiveIcon is overwritten, since Hide reaches only the
        // row held there.
        Hide();
        // Row n stands at index n - 1: two enemies light index 1, and five are capped to index 2,
        // three eyes.
        ActiveIcon = icons[Math.Min(count, icons.Length) - 1];
        ActiveIcon.Active = true;
    }

    public void Hide()
    {
        ActiveIcon?.Active = false;
        ActiveIcon = null;
    }

    public void ClearIcons()
    {
        Hide();
        foreach (SceneObject icon in MonsterEyes.Concat(BossMonsterEyes)) icon.Active = false;
    }

    public int TargetingEnemyCount() => enemies.Count(enemy => enemy.Status.IsInBattle);

    /// <summary>
    /// A single boss in battle turns the whole row into boss eyes.
    /// </summary>
    public SceneObject[] GetTargetIconList() =>
        enemies.Exists(enemy => enemy.Status.IsInBattle && enemy.HeroData.HeroSpec.IsBoss) ? BossMonsterEyes : MonsterEyes;

    /// <summary>Of one, two and three eyes.</summary>
    private static SceneObject[] Rows(string sprite) =>
        [.. Enumerable.Range(1, MostEyes).Select(count => Kit.Group("Eyes", [.. Enumerable.Range(0, count).Select(i => Eye(sprite, i))]).Hidden())];

    /// <summary>
    /// Offsets run 0, -24, -48, so the first eye keeps its place in each row.
    /// </summary>
    private static SceneObject Eye(string sprite, int index) => Kit.Picture("Eye", sprite, EyeSize).At(-index * EyePitch, 0);
}
