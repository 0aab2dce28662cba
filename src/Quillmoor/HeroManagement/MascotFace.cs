namespace Quillmoor;

public static class MascotFace
{
    /// <summary>The face of the hero who stands for a player; none for a mascot that this client doesn't know.</summary>
    public static void ShowMascot(this UITexture picture, AccountMascotInfo? mascot)
    {
        GameInstance game = GameInstance.Instance;
        HeroSpec? hero = game.HeroSpec.HeroList.Find(row => row.SetID == mascot?.SetID && row.Grade == mascot.Grade);
        picture.Texture = null;
        if (hero is not null) game.FaceIconTextureResourceManager.SetTexture(picture, hero.FaceIconName);
    }
}
