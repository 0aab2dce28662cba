namespace Quillmoor;

/// <summary>Locks and unlocks a hero, one request at a time.</summary>
public sealed class HeroLockButton
{
    public bool IsBusy { get; private set; }

    public static string SpriteOf(HeroData hero) => hero.IsLocked ? "ui_img_lock1" : "ui_img_lock2";

    /// <param name="done">Called once the server has agreed.</param>
    public void Toggle(HeroData hero, Action done)
    {
        if (IsBusy) return;

        IsBusy = true;
        bool isLocked = !hero.IsLocked;
        Game.Network.Hero.SetHeroLock(hero.InstanceID, isLocked, () =>
        {
            hero.IsLocked = isLocked;
            IsBusy = false;
            done();
        }, _ =>
        {
            IsBusy = false;
            return FailoverActions.RunDefaultFailover;
        });
    }
}
