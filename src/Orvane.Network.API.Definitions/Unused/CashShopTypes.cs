/// <summary>
/// Numbers cash shop popups from 1, leaving default 0 as Invalid.
/// </summary>
public enum CashShopPopupType { Invalid, Starter, Weekly, Monthly, DungeonMaster }
