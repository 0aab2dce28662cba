namespace Quillmoor;

/// <summary>The bar along the top of the main screen: who plays and what they own.</summary>
public sealed partial class MainTopPanel : SceneComponent
{
    public Label AccountNameLabel;
    public StaminaCounter StaminaCounter;
    public EmergencyRequestController EmergencyController;
    public ChatBottomBar ChatBar;

    /// <summary>One of them is shown.</summary>
    public SceneObject HonorPointGroup, MimicCoinGroup, GuildPointGroup;

    /// <summary>Only the workbench shows them.</summary>
    public SceneObject ObjectsForDevelopment;

    public static MainTopPanel Instance => Game.GlobalObjects.MainTopPanel;

    /// <summary>The guild points that the counter shows; 0 until the guild's data is there.</summary>
    public long RealGuildPoint { get; private set; }

    /// <summary>While it is set, the buttons that buy and lead to the shop do nothing.</summary>
    public bool LockButtons { get; set; }

    /// <summary>The lower edge of its shelves, in the world.</summary>
    public float Foot => Owner.Position.Y - (BarHeight / 2f + ShelfHeight - ShelfOverlap) / InterfaceRoot.UnitsPerWorldUnit;

    private bool IsLocked => LockButtons || MainUiConnector.Instance.WindowStack.FindWindow<UiWinStoryPlayer>() is not null;

    public void Show() => Owner.Active = true;

    public void ShowHonorPoint() => ShowGroup(HonorPointGroup);

    public void ShowMimicCoin() => ShowGroup(MimicCoinGroup);

    public void ShowGuildPoint() => ShowGroup(GuildPointGroup);

    /// <summary>Long names start smaller, so that all of each can be read. What stands there before the player has one is pale.</summary>
    public void SetAccountName(string name)
    {
        const int roomForLetters = 355;
        const float unnamedAlpha = .5f;
        AccountNameLabel.Alpha = string.IsNullOrEmpty(Game.PlayerData.AccountData.UserName) ? unnamedAlpha : 1;
        AccountNameLabel.FontSize = Math.Min(NameFont, roomForLetters / Math.Max(1, name.Length));
        AccountNameLabel.Text = name;
        if (GameInitializer.IsInitialized) ChatBar.OnLoadComplete();
    }

    public void SetGuildPoint(long point) => RealGuildPoint = point;

    public void SetShowChatBar(bool isShown) => ChatBar.Owner.Active = isShown;

    public void OnBuyGoldClicked() => EnterShop(ShopPageType.GoldChargeShop);

    public void OnBuyGemClicked() => EnterShop(ShopPageType.GemChargeShop);

    public void OnEnterCashShop() => EnterShop(ShopPageType.GachaShop);

    public void OnBuyStaminaClicked()
    {
        if (IsLocked) return;
        AccountData account = Game.PlayerData.AccountData;
        if (account.Stamina >= Game.PlayerLevelSpec.GetPlayerLevelSpec(account.AccountLevel).MaxStamina)
            UiWinSimpleNotification.CreateA1(ConstString.UI_UnavailableRefillStamina);
        else
            UIWinPopUpStaminaRefillCostSelect.Create(account.StaminaSyncronizer.RefillStamina, null);
    }

    /// <summary>For what a tutorial forbids.</summary>
    public void ShowCannotClickNotificationForTutorial() => UiWinSimpleNotification.CreateA1(ConstString.CantUseYet);

    private void EnterShop(ShopPageType page)
    {
        if (!IsLocked) UiWinCashShop.Create(page);
    }

    private void ShowGroup(SceneObject shown)
    {
        foreach (SceneObject group in (ReadOnlySpan<SceneObject>)[HonorPointGroup, MimicCoinGroup, GuildPointGroup]) group.Active = group == shown;
    }
}
