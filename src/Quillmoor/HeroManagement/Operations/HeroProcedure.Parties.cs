namespace Quillmoor;

// The bodies of a party: out of the inn, made anew, put in their places, and swapped in a fight.
public static partial class HeroProcedure
{
    private const int TutorialProgressPerHero = 3;

    public static bool CanRecruit(HeroData hero) => hero.OwnerPartyID == 0;

    /// <summary>Still hired, and free. Whoever was chosen may have lost either under another window.</summary>
    public static bool IsStillFree(HeroData hero) => CanRecruit(hero) && Game.PlayerData.HeroManager.AllHiredHeroes.Contains(hero);

    /// <summary>Waits for those that are just walking in, then lets each vanish.</summary>
    public static IEnumerator<Wait> RemoveHeroActorsOfParty(IEnumerable<long> heroInstanceIDList)
    {
        foreach (HeroData hero in HeroesOf(heroInstanceIDList))
        {
            while (hero.IsCreatingByInnHeroCountManager || Heroes.IsCreatingActor(hero)) yield return Wait.Frame;
            if (hero.Actor.Exists()) EffectProcedure.CreateDisappearEffect(hero.Actor.Position);
            RemoveHeroActorOnly(hero);
        }
    }

    /// <summary>Begins to make the bodies; <see cref="WaitCreatingHeroActorsOfParty"/> collects them.</summary>
    public static List<HeroData> GenHeroActorsOfParty(IEnumerable<long> heroIDList)
    {
        List<HeroData> party = HeroesOf(heroIDList);
        foreach (HeroData hero in party)
        {
            if (hero.Actor.Exists()) LoggerQM.Error("HeroActor must be null when battle party newly created!!");
            else Heroes.StartCreatingActor(hero);
        }

        return party;
    }

    /// <summary>Adds each body to the list: in no level, out of sight, and in full health.</summary>
    public static IEnumerator<Wait> WaitCreatingHeroActorsOfParty(List<HeroData> heroDataList, List<HeroActor> heroActorList)
    {
        foreach (HeroData hero in heroDataList)
        {
            yield return Wait.For(Heroes.WaitForActorCreationgDone(hero));
            if (Game.TutorialManager.IsPlayingTutorial) MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(TutorialProgressPerHero);
            if (hero.Actor is not { } body) continue;
            RemoveHeroFromContainingLevel(body);
            body.Owner.SetParent(null, Keep.World);
            body.moveControl.SetPosition(ClientConstants.CameraInvisiblePosition);
            ReadyForBattle(hero);
            heroActorList.Add(body);
        }
    }

    /// <summary>In the formation of the party that the heroes belong to.</summary>
    public static void AssignActorsTo(LevelData lvData, List<HeroActor> actors, ActorFoeType foeType, LevelActorConnectorType posType)
    {
        if (IsNobody(actors)) return;
        long partyID = actors[0].HeroData.OwnerPartyID;
        if (Game.PlayerData.PartyManager.FindByID(partyID) is { } party) AssignActorsTo(lvData, actors, foeType, posType, party.Form);
        else LoggerQM.Error("failed to find PartyData by id : " + partyID);
    }

    /// <summary>Who is not in the formation gets the first spawn point and the formation index -1.</summary>
    public static void AssignActorsTo(LevelData lvData, List<HeroActor> actors, ActorFoeType foeType, LevelActorConnectorType posType, Party? form)
    {
        if (IsNobody(actors)) return;
        List<SceneObject>? points = lvData.LvRendering?.BoxConnector.FindPositions(posType);
        foreach (HeroActor body in actors)
        {
            if (form is null || points is not [_, ..])
            {
                lvData.AddActor(body, foeType);
                continue;
            }

            body.FormationIndex = form.PositionOf(body.HeroData.InstanceID) - 1;
            lvData.AddActor(body, foeType, points[Math.Max(0, body.FormationIndex)]);
        }
    }

    /// <summary>The body leaves a fight but is kept. Its foes forget it.</summary>
    public static void RemoveHeroActorByReplace(HeroData heroData)
    {
        if (heroData.Actor is not { } body) return;
        heroData.DestroyRelic();
        EndVisit(heroData);
        LevelData? level = body.ContainingLevel;
        level?.RemoveActor(body);
        body.Owner.SetParent(null, Keep.World);
        body.CombatHeadEvent.MoveOutFromDungeon();
        heroData.StopTactics();
        body.TurnOffRendering();
        foreach (HeroActor enemy in level?.EnemyActors ?? [])
        {
            enemy.AggroPointControl.Remove(body);
            if (enemy.ActionTargetActor == body) enemy.TargetChange(null);
        }
    }

    /// <summary>Lets <paramref name="src"/> fight on where <paramref name="dest"/> has stood.</summary>
    public static void ReplaceHeroData(
        LevelData lvData, HeroData dest, InfiniteDungeonReplaceTargetHeroInfo destReplaceInfo, HeroData src, bool removeDest)
    {
        if (removeDest) RemoveHeroActorByReplace(dest);
        EffectProcedure.CreatePcChangeEffect(lvData.LvRendering!, destReplaceInfo.Position);
        HeroActor body = src.Actor!;
        body.TurnOnRendering();
        body.FormationIndex = destReplaceInfo.FormationIndex;
        lvData.AddActor(body, destReplaceInfo.FoeType, destReplaceInfo.Position, destReplaceInfo.EulerAngles);
        body.CombatHeadEvent.MoveInToDungeon();
        body.Status.SetIsInBattle(true);
        body.ChangeState(HeroActorStateType.BStand);
        src.StartTactics();
    }

    /// <summary>0 stands for an empty place in a party.</summary>
    private static List<HeroData> HeroesOf(IEnumerable<long> ids) => [.. ids.Where(id => id != 0).Select(Heroes.FindById)];

    private static bool IsNobody(List<HeroActor> actors)
    {
        if (actors.Count == 0) LoggerQM.Error("no actors to be assigned");
        return actors.Count == 0;
    }
}
