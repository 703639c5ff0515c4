package app.quorvel.android;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Cache;
import okhttp3.ConnectionPool;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/** By itself the network library sends anew what a broken connection left unanswered, though it may have arrived. */
public final class SingleWrites implements Interceptor {
  public static void install(Context context) {
    // React Native's own clients keep answers, too. Two caches in one folder would spoil each other's files.
    Cache cache = OkHttpClientProvider.createClientBuilder(context).build().cache();
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .cache(cache)
                // Many servers close a connection that rests for 5 seconds. A write that then took it would be lost.
                .connectionPool(new ConnectionPool(5, 4, TimeUnit.SECONDS))
                .addInterceptor(new SingleWrites())
                .build());
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    // Every write of the app carries the number of its press.
    if (request.header("Idempotency-Key") == null) return chain.proceed(request);
    // Only a body can forbid the repetition, so a DELETE gets an empty one.
    RequestBody body = request.body() == null ? RequestBody.create(new byte[0]) : request.body();
    return chain.proceed(request.newBuilder().method(request.method(), new SingleBody(body)).build());
  }

  private static final class SingleBody extends RequestBody {
    private final RequestBody body;

    SingleBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
