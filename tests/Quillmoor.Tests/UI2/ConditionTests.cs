/*
 * Puts a guarded button into the scene and checks when a tap gets past its conditions and what a
 * failing one shows. Button hangs the conditions on the button and the shop on the group around
 * it, and Sold counts the taps that came through. A new instance per test case starts that count
 * at 0.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class ConditionTests : GameScene
{
    private readonly Shop shop = new();

    private sealed class Shop : SceneComponent, IConditionCheckTarget
    {
        public int Sold;

        public void ConditionCheckSuccessHandler() => Sold++;
    }

    [Theory]
    [InlineData(CostType.Gold, "You need more Gold.\nVisit the Shop?")]
    [InlineData(CostType.PaidGem, "You need more Gems.\nVisit the Shop?")]
    [InlineData(CostType.InfiniteCoin, "You need more Mimic Coins for that.")]
    [InlineData(CostType.Medal, null)]
    public void OnlyTheFirstConditionThatFailsExplainsItself(CostType currency, string? expected)
    {
        // The first cost has no amount set and passes, the second fails. The third cannot be paid
        // for either, but at most one window may open, and it has the words of the second. Medal
        // fails without a window, and Sold still stays 0.
        Tap(Button(new CheckCost { CostType = CostType.Gem }, new CheckCost { CostType = currency, Amount = 1 },
            new CheckCost { CostType = CostType.Mileage, Amount = 1 }));
        Assert.Equal((0, expected is null ? 0 : 1, expected), (shop.Sold, Stack.Count, (Stack.Peek() as UiPopUp)?.MessageLabel.Text));
    }

    [Fact]
    public void AHiddenConditionIsNotAsked()
    {
        CheckCost cost = new() { CostType = CostType.Medal, Amount = 1 };
        SceneObject button = Button(cost);
        // With its owner inactive the cost is skipped and the first tap sells. Active again, it
        // stops the second tap, so Sold stays 1.
        cost.Owner.Active = false;
        Tap(button);
        cost.Owner.Active = true;
        Tap(button);
        Assert.Equal(1, shop.Sold);
    }

    [Theory]
    [InlineData(CostType.Gold, "", "1,234,567")]
    [InlineData(CostType.Gold, "{0} {1}", "1,234,567 Gold")]
    [InlineData(CostType.Stamina, "{0} ({1})", "1,234,567 ()")]
    public void APriceIsWrittenInItsFormat(CostType currency, string format, string expected)
    {
        Kit.Price("Price", currency, out CheckCost cost);
        // {0} is the amount with its separators and {1} the name of the currency, which is empty
        // for Stamina. An empty format writes the amount alone.
        cost.SetAmount(1234567, format);
        Assert.Equal(expected, cost.CostValue.Text);
    }

    [Fact]
    public void AFullInventoryPassesAndAnOverfullOneOffersMoreRoom()
    {
        SceneObject button = Button(new CheckInventorySpace { CheckEquipInventory = true, CheckMiscInventory = true });
        Game.PlayerData.InventoryData.EquipItemList.Add(Items.CreateVanillaItem(Items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade1)!, true));
        Account.EquipItemInventorySize = 1;
        Tap(button);
        // One item in a space of 1 is full and still passes. In a space of 0 it is one too many,
        // and the tap opens the offer instead of selling.
        Account.EquipItemInventorySize = 0;
        Tap(button);
        Assert.Equal(1, shop.Sold);
        Assert.StartsWith(ConstString.UI_NotEnoughEquipInventorySizeMsg + "\n\n",
            Stack.FindWindow<UiWinSimpleConfirmUseGem>()!.MessageLabelCustom.Text);
    }

    private SceneObject Button(params ReadOnlySpan<ConditionBase> conditions) =>
        Put(Kit.Group("Shop", Kit.Button("Buy", 200, Tone.Honey).Guarded(conditions)).With(shop));
}
