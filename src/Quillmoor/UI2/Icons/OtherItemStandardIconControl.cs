/*
 * Shows a currency with its amount, or a guild logo or country flag by name. The currency methods
 * go through Update, which calls Begin to clear and frame the icon and then sets the sprite;
 * UpdateFromTextureName calls Begin itself and sets a texture instead. Begin stores the amount in
 * count, so that ChangeShowType can write it again later without being given it.
 */
namespace Quillmoor;

/// <summary>Amounts of a currency, and pictures by name, in a standard icon.</summary>
public sealed class OtherItemStandardIconControl : StandardIconControl
{
    public UITexture MainOtherIconTexture;
    public Sprite MainOtherIconSprite;
    public Label CountLabel, CountLabelBottom;
    private int count;

    /// <summary>Empty while no picture is shown by its name.</summary>
    public string CurrentTextureName { get; set; } = "";

    public void UpdateFromGold(int count) => Update(HandlerType.Gold, ClientConstants.UI_SpriteName_CoinIcon, count);

    public void UpdateFromGem(int count) => Update(HandlerType.Gem, ClientConstants.UI_SpriteName_GemIcon, count);

    public void UpdateFromMileage(int count) => Update(HandlerType.Mileage, ClientConstants.UI_SpriteName_MileageIcon, count);

    public void UpdateFromStamina(int count) => Update(HandlerType.Stamina, ClientConstants.UI_SpriteName_Stamina, count);

    public void UpdateFromFriendshipPoint(int count) => Update(HandlerType.FriendshipPoint, ClientConstants.UI_SpriteName_FriendshipPoint, count);

    public void UpdateFromMimicCoin(int count) => Update(HandlerType.MimicCoin, ClientConstants.UI_SpriteName_MimicCoinIcon, count);

    // As a reward a currency is shown without an amount.
    public void UpdateFromGoldAsReward() => WithoutAmount(UpdateFromGold);

    public void UpdateFromGemAsReward() => WithoutAmount(UpdateFromGem);

    public void UpdateFromMileageAsReward() => WithoutAmount(UpdateFromMileage);

    public void UpdateFromStaminaAsReward() => WithoutAmount(UpdateFromStamina);

    /// <summary>Guild logos and country flags.</summary>
    public void UpdateFromTextureName(string textureName)
    {
        // Begin must run before the name is stored, because Empty, which it reaches through Clear,
        // blanks CurrentTextureName.
        Begin(HandlerType.Other, 0, ItemCountShowLocationType.Hide);
        CurrentTextureName = textureName;
        MainOtherIconTexture.Owner.Active = true;
        // The case of letters is ignored and the first match wins: GuildLogo_2 goes to the guild
        // logos. A name with neither word keeps the null texture that Empty set.
        if (textureName.Contains("guildlogo", StringComparison.OrdinalIgnoreCase))
            Game.GuildLogoTextureResourceManager.SetTexture(MainOtherIconTexture, textureName);
        else if (textureName.Contains("countryflag", StringComparison.OrdinalIgnoreCase))
            Game.CountryFlagTextureResourceManager.SetTexture(MainOtherIconTexture, textureName);
    }

    public void ChangeShowType(ItemCountShowLocationType type)
    {
        // Only switches labels on; with Hide nothing appears because Begin has just hidden both
        // through Clear.
        BaseIcon.ItemCountLocationType = type;
        if (type == ItemCountShowLocationType.CenterBottom) Show(CountLabelBottom, count.ToString("N0", CultureInfo.CurrentCulture));
        if (type == ItemCountShowLocationType.Normal) Show(CountLabel, Number(count));
    }

    protected override void Empty()
    {
        CurrentTextureName = "";
        MainOtherIconTexture.Texture = null;
        Hide(MainOtherIconTexture, MainOtherIconSprite, CountLabel, CountLabelBottom);
    }

    private void Update(HandlerType kind, string sprite, int amount)
    {
        Begin(kind, amount, ItemCountShowLocationType.CenterBottom);
        Show(MainOtherIconSprite, sprite);
    }

    private void Begin(HandlerType kind, int amount, ItemCountShowLocationType location)
    {
        count = amount;
        Clear(kind);
        BaseIcon.HideBaseIcon();
        Show(FrameSprite, IconImageNameProcedure.NormalIconFrameName(1));
        Show(GlowSprite, IconImageNameProcedure.NormalGlowImageName(1));
        // Last, because Clear hides the count labels that this shows.
        ChangeShowType(location);
    }

    private void WithoutAmount(Action<int> update)
    {
        // The zero puts "0" into the bottom label, so the texts are blanked after it; the label
        // stays active but empty. The stored count is now 0, which a later ChangeShowType would
        // write.
        update(0);
        CountLabel.Text = CountLabelBottom.Text = "";
    }
}
