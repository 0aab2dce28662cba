/*
 * Logs account creation, the way of signing in, and how regularly a player returns. Login reads
 * the way from the account id alone, while LoginEventLogger compares the account's last login with
 * the current time. That record must therefore still hold the previous login when it is called.
 */
namespace Quillmoor;

/// <summary>Who comes, by which way, and after how long.</summary>
public static class FirebaseLoginEventLogger
{
    public static void AccountCreated() => Log("Sign Up");

    public static void Login(string accountID)
    {
        PlatformTypes[] known = [PlatformTypes.FACEBOOK, PlatformTypes.APPLE, PlatformTypes.GOOGLE];
        // The guest mark is tested first; after it the first platform name found in the id wins,
        // in exact case. An id with none of them is logged as Login_DEV.
        if (accountID.Contains("local", StringComparison.Ordinal)) Log("Login_Guest");
        else Log("Login_" + known.FirstOrDefault(platform => accountID.Contains(platform.ToString(), StringComparison.Ordinal), PlatformTypes.DEV));
    }

    /// <summary>Only the first login of a day counts.</summary>
    public static void LoginEventLogger(AccountInfo info)
    {
        UTCDateTime now = TimeManager.Now;
        if (TimeManager.IsTheSameDate(info.lastLoginTime, now)) return;
        // Midnights are compared so that calendar days count, not hours: from Monday 23:00 to
        // Tuesday 01:00 is one day and continues, while Wednesday 01:00 makes two and counts as
        // awake.
        TimeSpan away = TimeManager.GetMidnightOfDate(now) - TimeManager.GetMidnightOfDate(info.lastLoginTime);
        Log(away.TotalDays <= 1 ? "continue_user_count" : "awake_user_count");
        if (info.isHighLoginUser) Log("high_login_user");
        if (info.isLowLoginUser) Log("low_login_user");
    }

    private static void Log(string name) => FirebaseEventCommonProcedure.LogFirebaseEvent(name);
}
