namespace Quillmoor;

/// <summary>The face of the hero that stands for the account, or else of the innkeeper.</summary>
public sealed class AccountPortrait : SceneComponent
{
    public UITexture Face;

    public void Refresh()
    {
        GameInstance game = Game;
        HeroSpec? hero = AccountMascotProcedure.FindSpec(game.PlayerData.AccountData.AccountMascot) ?? game.HeroSpec.UserSpec;
        if (hero is not null) game.FaceIconTextureResourceManager.SetTexture(Face, hero.FaceIconName);
    }

    protected override void Started() => GameInitializer.WhenInnIsReady(Refresh);
}
