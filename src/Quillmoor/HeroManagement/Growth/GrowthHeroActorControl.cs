namespace Quillmoor;

/// <summary>One hero's body in a scene of the training room, from its fresh start out of sight to its release.</summary>
public class GrowthHeroActorControl
{
    private const float RimPower = 3;

    private readonly HeroData oriHero;
    private LevelData? formerLevel;

    /// <param name="mayBeCopied">A copy then plays for a hero who belongs to a party or a room, and runs off afterwards.</param>
    public GrowthHeroActorControl(HeroData oriHero, bool mayBeCopied = true)
    {
        this.oriHero = oriHero;
        Hero = mayBeCopied && oriHero.OwnerPartyID != 0 ? Heroes.CopyHeroDataWithoutActor(oriHero, ClientConstants.GenerateTempID()) : oriHero;
    }

    /// <summary>Who plays: the hero, or its copy.</summary>
    public HeroData Hero { get; }

    public HeroActor Body => Hero.Actor!;

    public bool IsCopy => Hero != oriHero;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <summary>The hero vanishes from wherever it is, and gets a new body that waits hidden.</summary>
    public IEnumerator<Wait> LoadHeroActor()
    {
        while (Hero.IsCreatingByInnHeroCountManager || Heroes.IsCreatingActor(Hero)) yield return Wait.Frame;
        formerLevel = Hero.Actor?.ContainingLevel;
        if (Hero.Actor.Exists()) EffectProcedure.CreateDisappearEffect(Body.Position);
        HeroProcedure.RemoveHeroActorOnly(Hero);

        Game.InnHeroCountManager.AddHero(Hero);
        Game.InnHeroCountManager.SetHeroMustStay(Hero);
        yield return Wait.For(Heroes.CreateActor(Hero));
        if (Hero.Actor is not { } body) yield break;

        HeroProcedure.HideHero(body);
        body.DisablePicking();
        OnLoaded();
    }

    /// <param name="brightness">From 0 for black to 1 for white.</param>
    public void ShowGlow(float brightness)
    {
        Color color = new(brightness, brightness, brightness);
        Body.MaterialControl.OutlineControl.ShowOutLine(color);
        Body.MaterialControl.RimControl.ShowRimLight(color, RimPower);
    }

    public void HideGlow()
    {
        Body.MaterialControl.OutlineControl.HideOutline();
        Body.MaterialControl.RimControl.HideRimLight();
    }

    /// <summary>After the scene the hero lives on in the room. One who never got onto the stage just goes.</summary>
    /// <param name="leavesInn">Runs out instead.</param>
    public void Release(HeroVoiceType voice, bool leavesInn)
    {
        if (!Hero.Actor.Exists() || Body.ContainingLevel is null || Body.Status.IsHidden)
        {
            RemoveBody();
            return;
        }

        HideGlow();
        Game.HeroVoiceSoundControl.PlaySound(Body, voice);
        Resume(leavesInn);
    }

    /// <summary>There will be no scene: the hero is back on the floor from which it has vanished.</summary>
    public void SendBack()
    {
        if (!Hero.Actor.Exists() || formerLevel is not { IsInnLevel: true } level)
        {
            RemoveBody();
            return;
        }

        level.AddActor(Body, ActorFoeType.Friend);
        HeroProcedure.RevealHero(Body, Body.Position);
        Resume(leavesInn: false);
    }

    public void RemoveBody()
    {
        OnReleased();
        HeroProcedure.RemoveHeroActorOnly(Hero);
    }

    protected virtual void OnLoaded() { }

    /// <summary>The body may be gone.</summary>
    protected virtual void OnReleased() { }

    private void Resume(bool leavesInn)
    {
        OnReleased();
        if (leavesInn)
        {
            HeroProcedure.EndVisit(Hero);
            Hero.StartTactics(ClientConstants.Tactics_InnLeavingRun);
            return;
        }

        Game.InnHeroCountManager.FreeHeroFromMustStayState(Hero);
        Game.InnHeroCountManager.AddHero(Hero);
        Hero.StartTactics();
        Body.EnablePicking();
    }
}
