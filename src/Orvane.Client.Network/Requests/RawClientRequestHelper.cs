namespace Orvane.Client.Network.RawClients;

/// <summary>Queues requests, with the loading indicator or without.</summary>
public class RawClientRequestHelper
{
    public void Request(string path) => throw new NotImplementedException();
    public void Request(string path, FailoverDelegate? failover) => throw new NotImplementedException();
    public void Request<inT>(string path, inT content) => throw new NotImplementedException();
    public void Request<inT>(string path, inT content, CallbackDelegate? callback) => throw new NotImplementedException();
    public void Request<inT>(string path, inT content, FailoverDelegate? failover) => throw new NotImplementedException();
    public void Request<inT>(string path, inT content, CallbackDelegate? callback, FailoverDelegate? failover) => throw new NotImplementedException();
    public void Request<outT>(string path, CallbackDelegate<outT>? callback) => throw new NotImplementedException();
    public void Request<outT>(string path, CallbackDelegate<outT>? callback, FailoverDelegate? failover) => throw new NotImplementedException();
    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback) => throw new NotImplementedException();
    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failover) =>
        throw new NotImplementedException();

    public void RequestWithLoading(string path) => throw new NotImplementedException();
    public void RequestWithLoading(string path, CallbackDelegate? callback) => throw new NotImplementedException();
    public void RequestWithLoading(string path, FailoverDelegate? failover) => throw new NotImplementedException();
    public void RequestWithLoading<outT>(string path, CallbackDelegate<outT>? callback) => throw new NotImplementedException();
    public void RequestWithLoading<outT>(string path, CallbackDelegate<outT>? callback, FailoverDelegate? failover) =>
        throw new NotImplementedException();
    public void RequestWithLoading<inT>(string path, inT content, CallbackDelegate? callback) => throw new NotImplementedException();
    public void RequestWithLoading<inT>(string path, inT content, FailoverDelegate? failover) => throw new NotImplementedException();
    public void RequestWithLoading<inT>(string path, inT content, CallbackDelegate? callback, FailoverDelegate? failover) =>
        throw new NotImplementedException();
    public void RequestWithLoading<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback) => throw new NotImplementedException();
    public void RequestWithLoading<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failover) =>
        throw new NotImplementedException();
}
