/*
 * Owns the broker's hero data and guides him between entering, sitting and summoning. Being
 * settled is read from the name of his running tactics, and the trade button is added only in that
 * state. NPCSummonGate takes the button away and leaves him paused, so ReturnToSit has to follow
 * to release him and bring the button back.
 */
namespace Quillmoor;

/// <summary>The broker himself: he comes in, sits with a button over his head, and stands up to call the gate.</summary>
public sealed class MercenaryTradeEventNPCControl
{
    public const string OpenGateTactics = "MercenaryBrokerOpenGate", SettledTactics = "JustStay";

    private const string Kind = "MercenaryBroker";
    private const int RightDoor = 1;

    /// <summary>
    /// Remembered apart from the button, which may not exist yet and is made anew after each scene.
    /// AddIndicator applies it to the new one.
    /// </summary>
    private bool showMainQuestNotiIcon;

    public HeroData? Npc { get; private set; }

    public ButtonIndicator? ReturnQuestButtonIndicator { get; private set; }

    /// <summary>He sits, and waits for a trade.</summary>
    public bool IsSettled => Npc?.Actor?.Tactics.TacticsName == SettledTactics;

    public static LevelData? Room => Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom);

    public IEnumerator<Wait> EnterBrokerActor()
    {
        // The data is created once, and a later entrance uses the same broker again.
        if (Npc is null)
        {
            Npc = HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName(Kind), level: 1);
            yield return Wait.ForOutcome(Game.PlayerData.HeroManager.StartCreatingActor(Npc));
        }

        // The room's scenery may still be loading, and he can only come through a door that is
        // there.
        yield return Wait.Until(() => Room?.LvRendering is not null);
        Room!.AddEnteringHeroFromDoor(Npc, ActorFoeType.NPC, Npc.HeroSpec.NPCTacticsOnInit, RightDoor);
        yield return Wait.For(AddIndicatorWhenSettled());
    }

    /// <summary>
    /// Needs the broker and his body to exist, which AddIndicatorWhenSettled makes sure of.
    /// </summary>
    public void AddIndicator()
    {
        ReturnQuestButtonIndicator = Npc!.Actor!.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.MercenaryTrade);
        if (showMainQuestNotiIcon) ReturnQuestButtonIndicator.ShowMainQuestNoti();
    }

    public void ShowMainQuestNotiIcon()
    {
        showMainQuestNotiIcon = true;
        if (ReturnQuestButtonIndicator.Exists()) ReturnQuestButtonIndicator.ShowMainQuestNoti();
    }

    public void HideMainQuestNotiIcon()
    {
        showMainQuestNotiIcon = false;
        if (ReturnQuestButtonIndicator.Exists()) ReturnQuestButtonIndicator.HideMainQuestNoti();
    }

    /// <summary>Ends with the broker held in his gesture.</summary>
    public IEnumerator<Wait> NPCSummonGate()
    {
        HeroActor body = Npc!.Actor!;
        body.InnHeadEvent.ButtonIndicatorManager.Clear();
        // The button was just cleared, so the reference is dropped with it.
        ReturnQuestButtonIndicator = null;
        Npc.StartTactics(OpenGateTactics);
        Game.GlobalEffectSoundManager.PlayRecruitingStartSound();
        // The loop clip begins at the end of ActionProcMercenaryBrokerOpenGate. Pausing earlier
        // would stop him before his arms are up.
        yield return Wait.Until(() => body.actionControl.IsPlaying(HeroAnimationType.BATTLECRYLOOP_01.ClipName()));
        body.Status.SetIsPaused(true);
    }

    public IEnumerator<Wait> ReturnToSit()
    {
        // Also called after a failed scene, when there may be no body left to seat.
        if (Npc?.Actor is not { } body) yield break;
        string end = HeroAnimationType.BATTLECRYEND_01.ClipName();
        body.actionControl.PlayAnimation(end);
        // The order counts: the arms come down first, then the pause is lifted, and only then do
        // the first tactics begin again, which lead him back to his seat.
        yield return Wait.Until(() => !body.actionControl.IsPlaying(end));
        body.Status.SetIsPaused(false);
        Npc.StartTactics(Npc.HeroSpec.NPCTacticsOnInit);
        yield return Wait.For(AddIndicatorWhenSettled());
    }

    private IEnumerator<Wait> AddIndicatorWhenSettled()
    {
        // A body that is gone would never settle, so its loss ends the wait as well, and no button
        // is added.
        yield return Wait.Until(() => IsSettled || Npc!.Actor is null);
        if (IsSettled) AddIndicator();
    }
}
