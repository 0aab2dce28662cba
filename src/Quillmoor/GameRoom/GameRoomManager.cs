/*
 * Hands out the seats of each game room and runs the play at a taken one. AddSit must have
 * registered the room first; ReserveSit then ties a hero to a free seat, and StartGame runs
 * PlayGameEvent as a task. That task shows the effects, waits, and leaves the payment to Settle,
 * which asks the server and frees the seat through EndGame. A seat counts as free exactly while
 * its usingHero is null.
 */
namespace Quillmoor;

/// <summary>The seats of the game room, and what happens while a guest plays at one.</summary>
public sealed class GameRoomManager
{
    private const float WindUpSeconds = 1.5f, PlaySeconds = 7, HalfTurn = 180;

    /// <summary>In the room's own space: the front of the machines, and the star on the wall that guests throw darts at.</summary>
    private const float MachineFront = -4.3f;
    private static readonly Vector3 DartBoard = new(.7f, 3.27f, -5);

    /// <summary>
    /// By the instance ID of the level. Registering a room again replaces its list with new, free
    /// seats.
    /// </summary>
    private readonly Dictionary<long, List<Sit>> sitListMap = [];
    /// <summary>
    /// The task of each seat's latest play, kept so that ForceToExitGame can stop it; EndGame drops
    /// the entry.
    /// </summary>
    private readonly Dictionary<Sit, FrameTask> eventMap = [];

    /// <summary>The seat at a machine; one for each seat of the room, in their order.</summary>
    public sealed class Sit
    {
        public long instanceId;
        public SceneObject SitMain, SitInit;
        public HeroData? usingHero;
        public bool complete, startGame;

        /// <summary>
        /// What the current play has put into the room, so that it can be removed at the end or on
        /// a forced exit.
        /// </summary>
        internal List<SceneObject> Effects { get; } = [];
    }

    /// <summary>Registers the seats of a game room that has been built.</summary>
    public void AddSit(GameRoom_01_Actor gameRoom)
    {
        if (gameRoom is not { Sit: { } seats, LvData.InstanceID: long id }) return;
        // Zip pairs by position and stops at the shorter list: five mains and four inits give four
        // seats.
        sitListMap[id] = [.. seats.EventMains.Zip(seats.EventInits, (main, init) => new Sit { instanceId = id, SitMain = main!, SitInit = init! })];
    }

    /// <summary>
    /// Throws for a level whose seats were never registered, so the callers below need a registered
    /// room too.
    /// </summary>
    public List<Sit> GetSitList(LevelData lvData) => sitListMap.GetValueOrDefault(lvData.InstanceID)
        ?? throw new InvalidOperationException($"Invalid access. Target level data's type is {lvData.Spec.Type}");

    public bool IsExistEmptySit(LevelData lvData) => GetSitList(lvData).Exists(IsFree);

    /// <summary>
    /// The pattern asks for at least one free seat. With three free, Next(3) picks position 0, 1 or
    /// 2.
    /// </summary>
    public Sit? AvailableRandomSit(LevelData lvData) =>
        GetSitList(lvData).FindAll(IsFree) is [_, ..] free ? free[Game.RandomGenerator.Next(free.Count)] : null;

    /// <summary>Null when all are taken.</summary>
    public Sit? ReserveSit(HeroData hero)
    {
        // A hero without an actor, or whose actor is in no level, gets no seat either.
        if (hero.Actor?.ContainingLevel is not { } room || AvailableRandomSit(room) is not { } sit) return null;
        sit.usingHero = hero;
        sit.complete = false;
        return sit;
    }

    public void StartGame(Sit sit)
    {
        sit.startGame = true;
        eventMap[sit] = Game.Run(PlayGameEvent(sit));
    }

    /// <summary>A play that is stopped before its end brings no gold.</summary>
    public void ForceToExitGame(Sit sit)
    {
        // Settle is the last step of the task, so stopping it earlier means that the server is
        // never asked. The seat stays taken until EndGame is called.
        eventMap.GetValueOrDefault(sit)?.Stop();
        RemoveEffects(sit);
    }

    public void EndGame(Sit sit)
    {
        sit.complete = true;
        sit.usingHero = null;
        eventMap.Remove(sit);
    }

    private static string DayIsOver => string.Format(ConstString.UI_GameRoom_DayIsOverFormat, SharedConstants.GameRoomGoldMaxADay);

    private static bool IsFree(Sit sit) => sit.usingHero is null;

    /// <summary>
    /// Only these two seats have a toy and an effect of their own; at any other the play consists
    /// of the darts alone.
    /// </summary>
    private static (PickingObjectType Toy, string Effect)? MachineAt(Sit sit) => sit.SitMain.Name switch
    {
        "EventSitMain_03" => (PickingObjectType.Eyecandy3, LevelActorEffectNames.GameSlot_02),
        "EventSitMain_04" => (PickingObjectType.Eyecandy2, LevelActorEffectNames.GameSlot_01),
        _ => null,
    };

    private static void ShowEffect(Sit sit, LevelActor room, string name, Vector3 place)
    {
        if (EffectProcedure.CreateGameRoomEffectObject(room, name) is not { } effect) return;
        // The parent comes first, because the angles and the position below are meant in the
        // room's space.
        effect.SetParent(room.Owner, Keep.Local);
        effect.LocalAngles = new(0, HalfTurn, 0);
        effect.LocalPosition = place;
        sit.Effects.Add(effect);
    }

    private static void RemoveEffects(Sit sit)
    {
        // An effect may already have been destroyed by something else, hence the check.
        foreach (SceneObject effect in sit.Effects)
            if (effect.Exists()) effect.Destroy();
        sit.Effects.Clear();
    }

    private IEnumerator<Wait> PlayGameEvent(Sit sit)
    {
        // The hero is remembered here, because the seat may have changed hands by the time of
        // Settle.
        if (sit.usingHero is not { } hero || Game.PlayerData.LevelManager.FindById(sit.instanceId)?.LvRendering is not { } room) yield break;
        if (MachineAt(sit) is { } machine)
        {
            room.OnEyeCandyClicked(machine.Toy, Vector3.Zero);
            yield return Wait.Seconds(WindUpSeconds);
            // Only the sideways position comes from the seat: one at local X 2 gets its effect at
            // (2, 0, -4.3).
            ShowEffect(sit, room, machine.Effect, new(room.Owner.ToLocal(sit.SitMain.Position).X, 0, MachineFront));
        }

        ShowEffect(sit, room, LevelActorEffectNames.GameArrow_01, DartBoard);
        // With the wind-up, a play at a machine lasts 1.5 + 7 = 8.5 seconds; elsewhere it lasts 7.
        yield return Wait.Seconds(PlaySeconds);
        RemoveEffects(sit);
        Settle(sit, hero);
    }

    /// <summary>By the time of the answer the hero may have fled, and another may sit there.</summary>
    private void Settle(Sit sit, HeroData hero)
    {
        GamerInfo gamer = new() { HeroID = hero.InstanceID, GameRoomID = sit.instanceId, Personality = hero.HeroSpec.Personality };
        Game.NetworkEnvironment.InBackground(() => Game.Network.GameRoom.Start(gamer, paid =>
        {
            // The account gets the gold wherever the hero is now; only the sign over the head
            // needs the hero still in this seat and in a game room.
            AccountProcedure.IncreaseGold(paid.UsedGold, needSoundExplicitly: false);
            if (paid.UsedGold > 0 && sit.usingHero == hero && hero.Actor is { ContainingLevel.Spec.Type: LevelType.GameRoom } body)
                body.InnHeadEvent.NotificationEffectManager.Create(NotificationEffectType.UseGold);
            if (paid.IsLastOfDay) UiSysMsgRequestClear.CreateAndPushMessage(DayIsOver);
            FreeSeat();
        }, Game.NetworkEnvironment.FailOverThen(FreeSeat)));

        void FreeSeat()
        {
            // A late answer must not throw out the next guest. The failure path comes through here
            // as well, so a lost request does not block the seat.
            if (sit.usingHero == hero) EndGame(sit);
        }
    }
}
