/*
 * Lets a hero icon alternate between the buff mark and the reinforcement level while its hero is
 * rested. Init binds it to a hero and to that hero's buff events, which start and stop the turns,
 * and Clear unbinds it. Each turn schedules the next, and the stored event index is what a stop
 * needs to break this chain.
 */
namespace Quillmoor;

/// <summary>The mark on the icon of a hero who has slept well. It takes turns with the reinforcement level, whose place it shares.</summary>
public sealed class HeroStandardIconControlBedroomBuff : SceneComponent
{
    private const float TurnSeconds = 1;

    public Sprite HasBedroomBuffIcon;
    public Label ReinforceLevelLabel;

    private HeroData? hero;
    /// <summary>
    /// 0 while no turn is scheduled, which makes a further stop do nothing.
    /// </summary>
    private int animationEventIndex;

    public void Init(HeroData? heroData)
    {
        // An icon can be given another hero, so the old hero's events must be dropped first.
        Clear();
        hero = heroData;
        if (hero is null) return;

        if (Game.BedManager?.HasBedroomBuff(hero.InstanceID) == true) StartAnimation();
        hero.BedroomBuffControl.BedroomBuffAddedEvent += StartAnimation;
        hero.BedroomBuffControl.BedroomBuffRemovedEvent += StopAnimation;
    }

    public void Clear()
    {
        hero?.BedroomBuffControl.BedroomBuffAddedEvent -= StartAnimation;
        hero?.BedroomBuffControl.BedroomBuffRemovedEvent -= StopAnimation;
        hero = null;
        StopAnimation();
    }

    public void StartAnimation()
    {
        StopAnimation();
        TakeTurn();
    }

    public void StopAnimation()
    {
        if (animationEventIndex == 0) return;

        if (GameInstance.Exists) Game.InGameTimeEventManager.DeregisterEvent(animationEventIndex);
        animationEventIndex = 0;
        if (this.Exists()) ShowMark(false);
    }

    protected override void Destroyed() => Clear();

    private void TakeTurn()
    {
        if (!this.Exists()) return;

        ShowMark(!HasBedroomBuffIcon.Owner.Active);
        animationEventIndex = Game.InGameTimeEventManager.RegisterInstantEvent(TurnSeconds, TakeTurn);
    }

    private void ShowMark(bool isShown)
    {
        HasBedroomBuffIcon.Owner.Active = isShown;
        ReinforceLevelLabel.Alpha = isShown ? 0 : 1;
    }
}
