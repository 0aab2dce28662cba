/// <summary>
/// Separates attendance and reward mail kinds; Comeback is 2, then 1.
/// </summary>
public enum AttendType { Normal, Event, Comeback }

public enum RewardMailType { Maintenance, Comeback }
