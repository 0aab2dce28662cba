/*
 * Switches the inn between normal play and a request. Begin closes the windows and starts the bar,
 * whose Init calls SetForEmergencyRequest to hide the menus; End fells the monsters and brings the
 * menus back. SpawnMonster runs alongside as a routine and is never stopped from outside: it
 * watches the bar's state and run number and ends by itself.
 */
namespace Quillmoor;

/// <summary>Clears the inn's view for a request that is played there, and lets its monsters in.</summary>
public static class EmergencyRequestProcedure
{
    /// <summary>
    /// Null when the inn has no blacksmith or its rendering is of another type, so callers must
    /// allow for that.
    /// </summary>
    internal static BlacksmithRoom_01_Actor? Forge => Levels.FindLevel(LevelType.Blacksmith)?.LvRendering as BlacksmithRoom_01_Actor;

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    private static EmergencyRequestController Bar => MainTopPanel.Instance.EmergencyController;

    /// <summary>Closes all windows and plays a request that the server has started.</summary>
    public static void Begin(PubRequestSpec spec, EmergencyRequestController.QuestType type)
    {
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        Game.TimeScaler.Clear();
        // Comes before the spawning, which takes its run number from the bar.
        Bar.Init(spec, type);
        if (spec.PlayingSpec is { MissionType: PubEmergencyRequestMissionType.SpawnInn } game)
            Game.ActorController.Run(SpawnMonster(game.TargetName, game.SpawnIntervalMin, game.SpawnIntervalMax, game.SpawnTime));
    }

    /// <summary>Gives the inn back, and tells the server nothing.</summary>
    public static void End()
    {
        KillAllMonsters();
        ClearEmergencyRequest();
    }

    public static void SetForEmergencyRequest()
    {
        SetMenusShown(false);
        Bar.Show();
    }

    public static void ClearEmergencyRequest()
    {
        Bar.Clear();
        SetMenusShown(true);
        Game.GlobalObjects.InnBottomMenu.ShowBottomMenu();
        Bar.Hide();
        Forge?.HideBellowsTouchIndicator();
    }

    public static void KillAllMonsters()
    {
        string? monsterActorName = Bar.CurrentPlayingSpec?.PlayingSpec.TargetName;
        // Bodies are gathered first, so that none falls while a room's actors are still being
        // walked through.
        List<HeroActor> bodies = [];
        foreach (long id in Levels.InnLevelData) Levels.FindById(id).ForEachActor(bodies.Add);
        foreach (HeroActor body in bodies)
        {
            // The name alone is not enough: a body that shares it but is no enemy is spared.
            if (body.HeroData.HeroSpec.UniqueName == monsterActorName && body.IsEnemy) body.FallInInn();
        }
    }

    /// <summary>Lets monsters burst into any room, one after another, until the time is up or the running request has ended.</summary>
    public static IEnumerator<Wait> SpawnMonster(string actorName, float intervalMin, float intervalMax, int durationTime)
    {
        int run = Bar.RunNumber;
        double end = GameTime.RealNow + durationTime;
        // Chosen once for the whole run. The owner's room is added by name, so the random pick
        // below has at least one entry.
        List<LevelData> rooms =
        [
            .. Levels.InnLevelData.Select(Levels.FindById).Where(level => level is { IsDecoLevel: false, IsRestrictedRandomAccess: false }),
            Levels.FindLevel(LevelType.InnOwnerRoom)!,
        ];
        while (IsWanted() && GameTime.RealNow < end)
        {
            HeroData monster = Game.PlayerData.HeroManager.CreateHeroDataWithoutActor(actorName, ClientConstants.GenerateTempID(), level: 1);
            LevelData room = rooms[Game.RandomGenerator.Next(rooms.Count)];
            yield return Wait.For(Game.HeroSpawnManager.SpawnInnMonster(monster, room, enterOnInit: true, HeroSpawnManager.SelectRandomDoor()));
            // The request may have ended while the monster was spawning, so this is asked again. A
            // monster that is unwanted or has no body is removed.
            if (IsWanted() && monster.Actor is { } body)
            {
                monster.StartTactics(ClientConstants.Tactics_InnSpawn);
                body.SetInnSpawnClickHandler();
            }
            else
            {
                HeroProcedure.RemoveHero(monster);
            }

            // A random pause between both limits: 2 and 6 with a draw of 0.25 give 3 seconds.
            yield return Wait.Seconds(float.Lerp(intervalMin, intervalMax, Game.RandomGenerator.NextSingle()));
        }

        // The number matters when one request ends and another begins during a wait, as IsRunning
        // alone would then be true again.
        bool IsWanted() => Bar.IsRunning && Bar.RunNumber == run;
    }

    /// <summary>
    /// Camera movement and menus follow the flag, while the top panel's lock is its opposite.
    /// </summary>
    private static void SetMenusShown(bool isShown)
    {
        Game.CameraManager.CameraMoveControl.IsCameraHorizontalMoveAllowed = isShown;
        MenuPanel.Instance?.SetShowInnMenu(isShown);
        Game.GlobalObjects.InnBottomMenu.Owner.Active = isShown;
        MainTopPanel.Instance.LockButtons = !isShown;
    }
}
