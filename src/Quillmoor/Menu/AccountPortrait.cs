namespace Quillmoor;

/// <summary>The face of the hero that stands for the account, or else of the innkeeper.</summary>
public sealed class AccountPortrait : SceneComponent
{
    public UITexture Face;

    public void Refresh()
    {
        GameInstance game = GameInstance.Instance;
        AccountMascotInfo? mascot = game.PlayerData.AccountData.AccountMascot;
        HeroSpec? hero = game.HeroSpec.HeroList.Find(one => one.SetID == mascot?.SetID && one.Grade == mascot.Grade) ?? game.HeroSpec.UserSpec;
        if (hero is not null) game.FaceIconTextureResourceManager.SetTexture(Face, hero.FaceIconName);
    }

    protected override void Started() => GameInitializer.WhenInnIsReady(Refresh);
}
