/*
 * Shows the innkeeper's profile and lets the player choose another mascot. Build lays out the
 * card, the scene picture and the skill list, and hands each control to a field of the page. Init
 * reads the account data and fills those fields, so it needs a page that Build has made. A new
 * mascot goes through AccountMascotProcedure first, and the picture is redrawn from the account
 * data in its callback.
 */
namespace Quillmoor;

/// <summary>The innkeeper: face, name, level and skills.</summary>
public sealed class UiWinInnManagementUserInfoTab : TabPage
{
    /// <summary>
    /// TextWidth takes off three margins: one on each side of the row and one between face and
    /// text.
    /// </summary>
    private const int CardHeight = 200, FaceSize = 168, Margin = 16, TextWidth = Inside - FaceSize - Margin * 3, HeadingHeight = 60;

    private const string GrowingInnPicture = "ui_img_shop_event_4";

    public UITexture Mascot, Picture;
    public Label UserLevel, UserName, Exp, SkillListTitle, ChangeMascotButtonLabel;
    public ProgressBar ExpProgressBar;
    public AdvenceListContent UserSkillInfoList;

    public static SceneObject Build()
    {
        // The list gets what the other parts leave of the page, so a taller card or heading makes
        // it shorter by as much.
        const int levelWidth = 110, buttonWidth = 260, listHeight = Height - CardHeight - HeadingHeight - Margin - Gap - SceneRoom;
        UiWinInnManagementUserInfoTab page = new();
        SceneObject card = Kit.Card("Innkeeper", Inside, CardHeight, Kit.Horizontal("Parts", Margin,
            Kit.Portrait("Mascot", FaceSize).Into(out page.Mascot),
            Kit.Vertical("Lines", Margin, Pivot.Left,
                Kit.Title("Name", 35, width: TextWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out page.UserName),
                Kit.Horizontal("Growth", 0,
                    Kit.Title("Level", 27, width: levelWidth, pivot: Pivot.Left).Into(out page.UserLevel),
                    Kit.Gauge("Experience", TextWidth - levelWidth - 6, 26, Hue.Lamp, text: " ").Into(out page.ExpProgressBar).Into(out page.Exp)),
                Kit.Button("Change", buttonWidth, Tone.Sky, page.OnChangeMascotButtonClicked, height: SmallButton)
                    .Into(out page.ChangeMascotButtonLabel))));
        return Kit.Page("Profile",
            Kit.Vertical("Head", 0, card, Kit.Box("Skills", Inside, HeadingHeight, Heading("Title", out page.SkillListTitle)))
                .Against(Pivot.Top, Width, Height, Margin),
            Scene(out page.Picture),
            ListOverScene(listHeight, UserSkillInfoListItem.Cell, UserSkillInfoListItem.Build(Inside)).Into(out page.UserSkillInfoList)).With(page);
    }

    public void Init()
    {
        AccountData account = Game.PlayerData.AccountData;
        // Null when no spec exists for the level above, which Init takes as the highest level: the
        // gauge is full and its text is "MAX".
        PlayerLevelSpec? next = Game.PlayerLevelSpec.Find(account.AccountLevel + 1);
        Game.TextureResourceManager.SetTexture(Picture, GrowingInnPicture);
        Mascot.ShowMascot(account.AccountMascot);
        UserName.Text = account.UserName;
        UserLevel.Text = ShortLevel.Of(account.AccountLevel);
        // The cast comes before the division and keeps the fraction: 150 of 600 gives 0.25.
        ExpProgressBar.Value = next is null ? 1 : (float)account.AccountExp / next.Exp;
        Exp.Text = next is null ? "MAX" : $"{account.AccountExp:n0}/{next.Exp:n0}";
        ChangeMascotButtonLabel.Text = ConstString.Ui_ChangeMascot;
        SkillListTitle.Text = ConstString.UI_UserSkillTitle;

        // A plain object is no SkillSpec, so UserSkillInfoListItem draws it as an empty place.
        // Three active skills give five rows; without a user only the two empty ones remain.
        object toCome = new();
        UserSkillInfoList.SetData([.. Game.User?.HeroSkill.ActiveSkills.OfType<SkillSpec>() ?? [], toCome, toCome], resetScroll: false);
    }

    public void OnChangeMascotButtonClicked() => UIWinPopupAccountMascotSelection.Create(hero => AccountMascotProcedure.SetAccountMascot(
        hero.HeroSpec, () =>
        {
            // The answer can come after the page is gone, so the page is checked before its
            // picture is touched.
            if (this.Exists()) Mascot.ShowMascot(Game.PlayerData.AccountData.AccountMascot);
        }));
}
