/*
 * Fills one list row in either of two layouts, a reward with its condition or an exchange of
 * collected items. OnSetItemData keeps the row's Data, switches the two areas and hands over to
 * InitEventRewards or InitCollectEventRewards. Both ask ShowOwnPicture first, and only where it
 * finds no picture of the reward's own do they draw a hero or an item. An exchange also leaves its
 * verdict in isClaimable, which the button's click relies on, so a row must be filled before it
 * can be clicked to any effect.
 */
namespace Quillmoor;

/// <summary>A reward of an event with its condition, or an exchange of collected items.</summary>
public sealed partial class UiWinNoticeEventItem : BaseListItem
{
    private const string UnlimitedRibbon = "ui_img_ribon_blue", LimitedRibbon = "ui_img_ribon_red";

    public SceneObject NoticeEventArea, CompleteArea;
    public Label ConditionLabel, RewardAmountLabel;
    public Sprite RewardSprite;
    public UITexture RewardTexture;

    public SceneObject CollectEventArea, Collect_Materials;
    /// <summary>
    /// The three lists run parallel: the same index in each is the area, the icon and the count of
    /// one material.
    /// </summary>
    public List<SceneObject> Collect_MaterialAreas = [];
    public List<StandardIconDefaultHolder> Collect_MaterialsIcon = [];
    public List<Label> Collect_MaterialsCountLabel = [];
    public UITexture Collect_RewardTexture;
    public Sprite Collect_RewardSprite, Collect_GetRewardButtonSprite, Collect_Repeat_Flag;
    public StandardIconDefaultHolder Collect_RewardIconHolder;
    public Label Collect_RewardAmountLabel, Collect_GetRewardButtonLabel, Collect_Repeat_Label;

    private Data? connectedData;
    /// <summary>
    /// Worked out when an exchange is shown, not when it is clicked, so it is as old as the last
    /// filling of the row.
    /// </summary>
    private bool isClaimable;

    private static EventTally Received => Game.PlayerData.AccountData.CollectedRewards;

    /// <summary>Large amounts in the units of a language, where that hides no part of them: ten thousands in the east, else thousands.</summary>
    public static string ShortAmount(int amount, LanguageType language)
    {
        const int myriad = 10_000, thousand = 1_000;
        bool countsInMyriads = language is LanguageType.Korean or LanguageType.Chinese or LanguageType.Japanese;
        int unit = countsInMyriads ? myriad : thousand;
        // The larger unit is tried first. In Korean 50,000 becomes 5 ten thousands, 12,000 leaves
        // a rest of 2,000 and becomes 12 thousands, and 12,500 is written out. In English 12,000
        // becomes 12 thousands, but 5,000 is written out, since the first case starts at ten
        // thousand and the second is for the eastern languages.
        return "x " + amount switch
        {
            >= myriad when amount % unit == 0 => string.Format(ConstString.UI_GoldUnitFormat, amount / unit),
            >= thousand when countsInMyriads && amount % thousand == 0 => string.Format(ConstString.UI_GoldUnitFormat_1K, amount / thousand),
            _ => $"{amount:n0}",
        };
    }

    public override void OnSetItemData(int index, object obj)
    {
        connectedData = obj as Data;
        if (connectedData is null)
        {
            // The areas keep their state here, but connectedData is null by now, so a click on the
            // row does nothing.
            LoggerQM.Error("Failed to convert to UiWinNoticeEventItem.Data");
            return;
        }

        // RewardSpec decides alone: if both were given, the exchange would be ignored.
        NoticeEventArea.Active = connectedData.RewardSpec is not null;
        CollectEventArea.Active = !NoticeEventArea.Active;
        if (connectedData.RewardSpec is { } reward) InitEventRewards(reward);
        else if (connectedData.CollectEventSpec is { } exchange) InitCollectEventRewards(exchange);
    }

    public void InitEventRewards(EventRewardSpec reward)
    {
        // For a cleared stage ConditionCount is no count but the index of that stage, so the
        // player reads its name and difficulty instead. The variable is an object because the
        // format takes either a text or a number.
        object goal = reward.ConditionType == EventRewardConditionType.ClearedScenarioDungeonIndex
            ? StageSpecNameProcedure.FindUiNameWithDifficulty(Game.ScenarioDungeonStageSpec.FindByIndex(reward.ConditionCount))
            : reward.ConditionCount;
        ConditionLabel.Text = string.Format(Game.EventRewardLang.FindByName(reward.UiConditionID), goal);
        RewardAmountLabel.Text = $"{KindOf(reward)}x {reward.RewardAmount:n0}";
        CompleteArea.Active = NoticeProcedure.IsReached(reward);

        if (ShowOwnPicture(reward, RewardSprite, RewardTexture)) return;
        // ShowOwnPicture has just switched the texture off, so it must be switched on again before
        // it can carry a face or an item icon.
        RewardTexture.Owner.Active = true;
        if (!string.IsNullOrEmpty(reward.RewardHeroUniqueName))
            Game.FaceIconTextureResourceManager.SetTexture(RewardTexture, Game.HeroSpec.FindByName(reward.RewardHeroUniqueName).FaceIconName);
        else if (Game.ItemGenSpec.FindBaseSpec(reward.RewardEquipUniqueIndex) is { } item)
            Game.ItemIconTextureResourceManager.SetTexture(RewardTexture, item.IconName);
    }

    public void InitCollectEventRewards(CollectEventSpec exchange)
    {
        Owner.Name = $"Exchange_{exchange.UniqueID}";
        // An exchange must name an existing reward: ShowCollectReward reads it without a check.
        EventRewardSpec reward = Game.EventRewardSpecManager.GetRewardSpec(exchange.RewardID)!;
        ShowMaterials(exchange);
        ShowCollectReward(reward);

        bool isUsedUp = CollectEventSpecManager.IsUsedUp(reward, Received.Ids);
        // Every wanted item must be held in full: with 3 wanted and 2 held the button stays grey.
        // An exchange that wants nothing passes, as All is true for an empty collection.
        isClaimable = !isUsedUp && exchange.CollectItemCounts.All(wanted => PlayerHoldings.Current.CountOf(wanted.Key) >= wanted.Value);
        CompleteArea.Active = isUsedUp;
        Collect_GetRewardButtonLabel.Text = ConstString.UI_CollectEventGetItem;
        Collect_GetRewardButtonSprite.SpriteName =
            isClaimable ? ClientConstants.ActivatedButtonSpriteName : ClientConstants.DeactivatedButtonSpriteName;
        Collect_Repeat_Flag.SpriteName = reward.MaxRepeatCount == 0 ? UnlimitedRibbon : LimitedRibbon;
        // A maximum of 0 means without limit, so it must not reach the count of times left. A
        // single exchange reads "once" only until it is used up; after that it shows what
        // TimesLeft gives, like those with a maximum of 2 or more.
        Collect_Repeat_Label.Text = reward.MaxRepeatCount switch
        {
            0 => ConstString.UI_EventItemCollectRepeat,
            1 when !isUsedUp => ConstString.UI_EventItemCollectOnce,
            _ => string.Format(ConstString.UI_EventItemCollectMultipleTimes, CollectEventSpecManager.TimesLeft(reward, Received.Ids)),
        };
    }

    /// <summary>The board fills its rows again when the message has closed.</summary>
    public void OnClickedGetRewardButton()
    {
        // The exchange is held in a local for the callback: if the row is given other data while
        // the request is under way, the items of this exchange are still the ones taken.
        if (!isClaimable || connectedData?.CollectEventSpec is not { } exchange) return;
        Game.Network.CollectEvent.GetProduct(exchange.UniqueID, () =>
        {
            // The items leave the inventory only in the callback, not at the click, so a request
            // that never gets that far costs the player nothing here.
            foreach ((int item, int count) in exchange.CollectItemCounts) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
            // Only limited rewards enter the tally that IsUsedUp and TimesLeft read; those without
            // limit need no count.
            if (Game.EventRewardSpecManager.GetRewardSpec(exchange.RewardID) is { MaxRepeatCount: > 0 } limited) Received.Add(limited.UniqueIndex);
            Game.PlayerData.MailBox.UpdateNow();
            UiWinSimpleNotification.CreateA1(ConstString.UI_EventRewardReceivedMsg);
        });
    }

    /// <summary>
    /// Money is whatever is not listed here, so a new CostType counts as money, and is drawn by its
    /// sprite, until it is added.
    /// </summary>
    private static bool IsMoney(EventRewardSpec reward) => reward.RewardType is not (CostType.Equipment or CostType.Hero or CostType.Rune);

    /// <summary>
    /// Money must come first, as its empty word leaves just "x 500". The other words end in a space
    /// to stand apart from the amount. A random item has no single subcategory to name, so its
    /// reward type is named instead.
    /// </summary>
    private static string KindOf(EventRewardSpec reward) => reward switch
    {
        _ when IsMoney(reward) => "",
        { RewardType: CostType.Hero } => $"{(reward.RewardHonorHero ? "[FF0000]H.[-]" : "")}{ConstString.Hero} ",
        { RewardItemSubCategory: ItemSubCategory.Random } => $"{Game.ItemKindLang.FindByName(reward.RewardType.ToString())} ",
        _ => $"{Game.ItemKindLang.FindByName(reward.RewardItemSubCategory.ToString())} ",
    };

    /// <summary>False for a reward that is known by its hero or its item.</summary>
    private static bool ShowOwnPicture(EventRewardSpec reward, Sprite sprite, UITexture texture)
    {
        // At most one of the two is switched on, money before texture. If both stay off, the
        // caller has to draw the hero or the item itself.
        sprite.Owner.Active = IsMoney(reward);
        texture.Owner.Active = !IsMoney(reward) && !string.IsNullOrEmpty(reward.RewardTextureName);
        if (sprite.Owner.Active) sprite.SpriteName = reward.RewardSpriteName;
        if (texture.Owner.Active) Game.TextureResourceManager.SetTexture(texture, reward.RewardTextureName);
        return sprite.Owner.Active || texture.Owner.Active;
    }

    private void ShowMaterials(CollectEventSpec exchange)
    {
        int used = exchange.CollectItemIndexs.Count;
        // The row shrinks when it is too wide and never grows: if the materials need twice the
        // room, the scale is 0.5. With no materials the float division gives infinity, which Min
        // turns into 1.
        Collect_Materials.Scaled(MathF.Min(1, (float)MaterialRoom / (used * MaterialPitch)));
        // The loop runs over all areas and not just the used ones, so that those left over from an
        // earlier exchange are switched off.
        for (int i = 0; i < Collect_MaterialAreas.Count; i++)
        {
            // Centres the used areas around 0: three stand at -1, 0 and 1 pitches, two at -0.5 and
            // 0.5.
            Collect_MaterialAreas[i].At((i - (used - 1) / 2f) * MaterialPitch, 0).Active = i < used;
            if (!Collect_MaterialAreas[i].Active) continue;
            int item = exchange.CollectItemIndexs[i];
            Collect_MaterialsIcon[i].Icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(item), setAsReward: true);
            // Each listed index needs its entry in CollectItemCounts, or this lookup throws.
            Collect_MaterialsCountLabel[i].Text = $"x{exchange.CollectItemCounts[item]:n0}";
        }
    }

    private void ShowCollectReward(EventRewardSpec reward)
    {
        Collect_RewardAmountLabel.Text = ShortAmount(reward.RewardAmount, Game.PlayerData.AccountData.AccountLang);
        // The icon stands in exactly when neither the sprite nor the texture is shown.
        Collect_RewardIconHolder.Owner.Active = !ShowOwnPicture(reward, Collect_RewardSprite, Collect_RewardTexture);
        if (!Collect_RewardIconHolder.Owner.Active) return;

        StandardIconHandler icon = Collect_RewardIconHolder.Icon;
        if (string.IsNullOrEmpty(reward.RewardHeroUniqueName))
            icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(reward.RewardEquipUniqueIndex), setAsReward: true);
        else
            icon.UpdateFrom(Game.HeroSpec.FindByName(reward.RewardHeroUniqueName), forDisplay: true);
        icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
    }

    /// <summary>One of the two is given.</summary>
    public sealed record Data(EventRewardSpec? RewardSpec, CollectEventSpec? CollectEventSpec = null);
}
