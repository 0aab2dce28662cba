/*
 * Signatures through which RawClient and its helper report replies, failures and exceptions.
 */
namespace Orvane.Client.Network.RawClients;

public delegate void CallbackDelegate();

public delegate void CallbackDelegate<T>(T value);

/// <summary>Decides what becomes of a failed request.</summary>
public delegate FailoverActions FailoverDelegate(ServerFailureType failureType);

/// <summary>
/// The packetIndex is the number the request was sent with.
/// </summary>
public delegate void HttpResponseDelegate(int packetIndex, int status, string content, Dictionary<string, string> header);

public delegate void RawClientFailDelegate(Exception exception);
