namespace Quillmoor;

public static class AccountMascotProcedure
{
    /// <summary>Notes that a hero of this kind has been hired. The server does the same by itself.</summary>
    public static void TryUnlockAccountMascot(HeroSpec spec) => MascotRules.Unlock(Game.PlayerData.AccountData.AccountMascotUnlockState, spec);

    /// <summary>The kind whose face stands for a mascot, of this player or another.</summary>
    public static HeroSpec? FindSpec(AccountMascotInfo? mascot) =>
        Game.HeroSpec.HeroList.Find(spec => spec.SetID == mascot?.SetID && spec.Grade == mascot.Grade);

    /// <summary>Shows that kind's face; nothing for a mascot that this client doesn't know.</summary>
    public static void ShowMascot(this UITexture picture, AccountMascotInfo? mascot)
    {
        picture.Texture = null;
        if (FindSpec(mascot) is { } kind) Game.FaceIconTextureResourceManager.SetTexture(picture, kind.FaceIconName);
    }

    /// <summary>The mascot changes when the server has agreed.</summary>
    public static void SetAccountMascot(HeroSpec spec, Action? done = null) => Game.Network.Account.SetAccountMascot(spec.SetID, spec.Grade, () =>
    {
        Game.PlayerData.AccountData.AccountMascot = new() { SetID = spec.SetID, Grade = spec.Grade };
        MainTopPanel.Instance.Owner.Find<AccountPortrait>(inactive: true)?.Refresh();
        done?.Invoke();
    });
}
