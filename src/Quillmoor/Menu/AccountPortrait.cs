namespace Quillmoor;

/// <summary>The face of the hero that stands for the account, or else of the innkeeper.</summary>
public sealed class AccountPortrait : SceneComponent
{
    public UITexture Face;

    public void Refresh()
    {
        HeroSpec? hero = AccountMascotProcedure.FindSpec(Game.PlayerData.AccountData.AccountMascot) ?? Game.HeroSpec.UserSpec;
        if (hero is not null) Game.FaceIconTextureResourceManager.SetTexture(Face, hero.FaceIconName);
    }

    protected override void Started() => GameInitializer.WhenInnIsReady(Refresh);
}
