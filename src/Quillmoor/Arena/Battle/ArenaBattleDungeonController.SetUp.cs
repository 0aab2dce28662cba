/*
 * Builds the stage, places both parties and starts the clock, as one coroutine that its caller has
 * to run to the end. The player's heroes are generated again from their instance ids, while the
 * enemies come from the formation in their record. Between the two, the enemies' spawning is
 * begun, the HUD introduced and the entrance played. Buffs and full health follow, then the
 * listeners, and last the clock. The steps depend on each other: health bars need the sums taken
 * while preparing, and the mana listener needs the skill executor made there.
 */
namespace Quillmoor;

// From two records to two parties that face each other.
public sealed partial class ArenaBattleDungeonController
{
    public override void OnStageInit() => View.HideWorldMap();

    /// <summary>Ends when the clock has started.</summary>
    /// <param name="item">The help item, which only the player's side has.</param>
    public IEnumerator<Wait> CreateDungeonAndAssignHeroes(ArenaPlayerInfo player, ArenaPlayerInfo enemy, ItemGenBaseSpec? item, bool isHonor)
    {
        playerInfo = player;
        enemyInfo = enemy;
        isHonorArena = isHonor;
        // The controller may have run a fight before. A leftover hasLeft would open the result as
        // soon as the server answers, and a leftover showResult would show the last fight's.
        SuddenDeathBegin = hasLeft = false;
        showResult = null;
        Game.GlobalEffectSoundManager.PlayDungeonEnterSound();
        Init();
        ResetDeathFlag(fromRebirth: false);
        string level = isHonor ? ClientConstants.HonorArenaLevelActorName : ClientConstants.ArenaLevelActorName;
        yield return Wait.For(BuildStageForParty(Game.PlayerData.StageManager.GetPvPStageSpec(level)));
        RevealStage();

        Party ownFormation = player.GetFormation(), enemyFormation = enemy.GetFormation();
        // These are the formation's own hero objects, so what is done to them later concerns the
        // heroes that are spawned from it.
        enemyHeroes = [.. enemyFormation.Heroes.Values];
        yield return Wait.For(PlaceOwnParty(ownFormation));
        // Only begins the spawning. The wait for it comes after the entrance, which covers part of
        // the loading time.
        stage!.SpawnArenaEnemy(enemyFormation);
        InitHud(item);
        if (IsDungeonShown) yield return Wait.For(PlayEntrance());
        else SkipEntrance();
        Game.SoundControl.dungeonLevelManager.AdjustSoundsExplicitly();

        List<HeroActor> enemies = [];
        yield return Wait.For(stage.WaitForSpawnArenaEnemy(enemyFormation, enemies));
        // The PvP mark goes on before the stats are refreshed, in the same order as for the
        // player's party.
        SetPvPStatus(enemies, isPvP: true);
        SetPvPFactors(enemies);
        PrepareEnemies(enemyFormation);
        PrepareOwnParty(ownFormation, item);
        Hud.ShowTeams();
        ShowHealth();
        CreateHeroesHeadEvents();
        // From here damage is tallied and mana gathers, but enemies cast nothing in answer to it
        // until the clock starts.
        Listen();
        yield return Wait.For(Hud.ShowAndHideEngage());

        CreateMonstersHeadEvents(enemies);
        Game.BattleEventManager.Add(new EventArenaBattleDungeonStartBattle(stage, enemies));
        StartClock();
        UnlockScreen();
        ShowChatBar();
    }

    private static void SetPvPStatus(List<HeroActor> heroes, bool isPvP)
    {
        foreach (HeroActor hero in heroes) hero.Status.SetIsPvP(isPvP);
    }

    private static void SetPvPFactors(List<HeroActor> heroes) => heroes.ForEach(hero => StatProcedure.Refresh(hero.HeroData));

    private IEnumerator<Wait> PlaceOwnParty(Party formation)
    {
        // The ids fix which heroes are meant. Actors they still have elsewhere are removed first,
        // then new ones are made for the arena.
        long[] heroIds = [.. playerInfo.Party.Select(hero => hero.InstanceID)];
        yield return Wait.For(HeroProcedure.RemoveHeroActorsOfParty(heroIds));
        playerHeroes = HeroProcedure.GenHeroActorsOfParty(heroIds);
        List<HeroActor> bodies = [];
        yield return Wait.For(HeroProcedure.WaitCreatingHeroActorsOfParty(playerHeroes, bodies));
        SetPvPStatus(bodies, isPvP: true);
        SetPvPFactors(bodies);
        HeroProcedure.AssignActorsTo(LevelData, bodies, ActorFoeType.Friend, LevelActorConnectorType.SpawnPc, formation);
        TakeStand(bodies);
    }

    private void InitHud(ItemGenBaseSpec? item)
    {
        BeginCameraPositionUpdator();
        OnStageInit();
        UIController.InitUI(stage!);
        Hud.SetHelpItem(item);
        Hud.ShowIntro(playerInfo, enemyInfo);
        // The ordinary arena follows the player's setting for automatic skills; the honor arena
        // forces automatic battle on.
        if (!isHonorArena)
        {
            ApplyAutoSkillSetting();
            return;
        }

        Hud.BattleUIController.ForceAutoBattle();
        Hud.BattleUIController.EnableAutoBattle();
    }

    private void PrepareOwnParty(Party formation, ItemGenBaseSpec? item)
    {
        // The buffs come before ReadyForBattle, so that health is filled up to the raised maximum.
        // For the enemies the order is the other way round.
        foreach (HeroData hero in playerHeroes)
        {
            hero.Parameters.SetFormationBuff(formation.Spec!);
            hero.Parameters.SetPartyBuffPassiveSkillValue(playerHeroes);
            hero.Parameters.SetItemBuff(item);
            HeroProcedure.ReadyForBattle(hero);
        }

        playerMaxHP = ArenaProcedure.GetCurrentHPSum(playerHeroes);
    }

    /// <summary>Their health is filled before their buffs raise it, which favours the attacker.</summary>
    private void PrepareEnemies(Party formation)
    {
        // Pairs gauges and heroes by position and stops at the shorter list, so with three enemies
        // the gauges after the third stay as they were.
        foreach ((ManaGauge gauge, HeroData hero) in enemyManaGauges.Zip(enemyHeroes)) gauge.Init(hero);
        enemySkillExecuter = new(this, enemyManaGauges);
        foreach (HeroData hero in enemyHeroes)
        {
            HeroProcedure.ReadyForBattle(hero);
            hero.Parameters.SetFormationBuff(formation.Spec!);
            hero.Parameters.SetPartyBuffPassiveSkillValue(enemyHeroes);
        }

        // Sums the health they have now, not the maximum that the buffs allow, so the enemies' bar
        // starts full all the same.
        enemyMaxHP = ArenaProcedure.GetCurrentHPSum(enemyHeroes);
    }
}
